layout(location = 0) in vec3 corner;   // of a square from -1 to 1
layout(location = 3) in vec4 place;    // w: strength
layout(location = 4) in vec4 shape;    // sine and cosine of the turn, half width, half length

uniform sampler2D groundLight;

out vec2 inside;
out float strength;

void main() {
    vec2 reach = corner.xz * shape.zw;
    vec3 position = turned(vec3(reach.x, .05, reach.y), shape.xy) + place.xyz;
    inside = corner.xz;
    strength = place.w * textureLod(groundLight, onLitSquare(place.xyz), 0.).r;
    gl_Position = worldToPicture * vec4(position, 1.);
}
