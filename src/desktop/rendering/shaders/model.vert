layout(location = 0) in vec3 corner;
layout(location = 1) in vec4 cornerNormal;
layout(location = 2) in vec4 cornerPaint;
layout(location = 3) in vec4 place;
layout(location = 4) in vec4 turnAndSway;

uniform mat4 worldToShadow;

out vec3 ambient, sunlight, shadowPlace;

// How each surface answers the light; the numbers are those of the Surface enumeration.
const float scenery = 10., leafFrom = 50., leafTo = 90., glowFrom = 110., glassFrom = 150., windowTo = 170., glassTo = 220., spotlitTo = 240.;

void byLamps(vec3 light) {
    ambient = mix(ambient, light, lamps);
    sunlight *= 1. - lamps;
}

void main() {
    vec2 turn = turnAndSway.xy;
    float surface = cornerPaint.a * 255.;
    float leaf = surface > leafFrom && surface < leafTo ? 1. : 0.;
    vec3 position = placed(corner, place, turn);
    position.xz += turnAndSway.zw * (leaf * corner.y);
    vec3 normal = turned(cornerNormal.xyz / 127., turn * inversesqrt(dot(turn, turn)));

    vec3 paint = cornerPaint.rgb * place.w;
    float facing = max(dot(normal, toSun), 0.);
    float groundShade = .80 + .20 * min(position.y * .55, 1.);
    ambient = paint * indirectLight(normal) * groundShade;
    sunlight = paint * sunColor * mix(facing, facing * .7 + .22, leaf);
    if (surface < scenery) { ambient = paint * .82; sunlight = paint * .22; }
    if (surface > glassFrom && surface < glassTo) { ambient = paint * .86; sunlight = paint * .20; }
    if (surface > glassFrom && surface < windowTo) byLamps(lamplight * (.6 + .4 * paint.r));
    if (surface > glassTo && surface < spotlitTo) byLamps(paint * filmLight * (.74 + .3 * facing));
    if (surface > glowFrom && surface < glassFrom) { ambient = paint * 1.04; sunlight = vec3(0.); }

    gl_Position = worldToPicture * vec4(position, 1.);
    float hazed = clamp(hazeAt(gl_Position.w), 0., haze.z);
    ambient = mix(ambient, hazeColor, hazed);
    sunlight *= 1. - hazed;

    // The look-up starts a little off the surface, and 0.13 m nearer to the sun, so that nothing shades itself.
    vec3 outside = position + normal * (.14 + .3 * leaf);
    shadowPlace = (worldToShadow * vec4(outside, 1.)).xyz * .5 + vec3(.5, .5, .496);
}
