#version 330

// Soft sun shadow that widens with the height of what casts it, and the sky hidden by what stands near.
in vec2 at;
out vec4 light;

uniform sampler2D shadowMap, overheadMap;
uniform vec2 measure;   // meters of height in the maps, part of the maps for one meter

const float goldenAngle = 2.39996;
const int blockerTaps = 12, sunTaps = 32, skyTaps = 28;
const float blockerRange = .9, skyNear = .12, skyFar = 3.2;

float noise(vec2 pixel) {
    return fract(52.9829189 * fract(dot(pixel, vec2(.06711056, .00583715))));
}

float heightIn(sampler2D map, float angle, float meters) {
    return (1. - texture(map, at + vec2(cos(angle), sin(angle)) * meters * measure.y).r) * measure.x;
}

float sunlight(float start) {
    float height = 0., blockers = 0.;
    for (int i = 0; i < blockerTaps; i++) {
        float h = heightIn(shadowMap, start + i * goldenAngle, sqrt((i + .5) / blockerTaps) * blockerRange);
        if (h > .1) { height += h; blockers += 1.; }
    }
    if (blockers == 0.) return 1.;

    float blur = clamp(height / blockers * .07, .06, .8), lit = 0.;
    for (int i = 0; i < sunTaps; i++)
        lit += step(heightIn(shadowMap, start + i * goldenAngle, sqrt((i + .5) / sunTaps) * blur), .1);
    return lit / sunTaps;
}

float openSky(float start) {
    float hidden = 0.;
    for (int i = 0; i < skyTaps; i++) {
        float meters = mix(skyNear, skyFar, (i + .5) / skyTaps);
        float height = max(heightIn(overheadMap, start + i * goldenAngle, meters) - .2, 0.);
        hidden += clamp(height / (height + meters * 1.1), 0., 1.) * (1. - meters / 3.6);
    }
    return 1. - min(.5, hidden / skyTaps * 1.1);
}

void main() {
    float start = noise(gl_FragCoord.xy) * 6.283;
    light = vec4(sunlight(start), openSky(start), 0., 1.);
}
