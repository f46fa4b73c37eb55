#version 330

uniform mat4 worldToPicture;
uniform vec3 toSun, sunColor, skyColor, bounceColor, hazeColor, lamplight, filmLight;
uniform float lamps;        // how much of its light a thing near a lamp takes from there
uniform vec3 haze;        // where it begins, one over its length, its limit
uniform vec3 litSquare;   // center x and z of the ground that has shadows, one over half its side

// Turns about the vertical; the turn is sine and cosine, both times the scale.
vec3 turned(vec3 v, vec2 turn) {
    return vec3(turn.y * v.x + turn.x * v.z, v.y, turn.y * v.z - turn.x * v.x);
}

vec3 placed(vec3 corner, vec4 place, vec2 turn) {
    return turned(vec3(corner.x, corner.y * length(turn), corner.z), turn) + place.xyz;
}

vec3 indirectLight(vec3 normal) {
    return mix(bounceColor, skyColor, normal.y * .5 + .5);
}

vec2 onLitSquare(vec3 position) {
    return (position.xz - litSquare.xy) * litSquare.z * .5 + .5;
}

float hazeAt(float depth) {
    return (depth - haze.x) * haze.y;
}
