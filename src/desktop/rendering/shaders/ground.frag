#version 330

in vec3 ambient, sunlight, lightPlace;
out vec4 color;

uniform sampler2D groundLight;   // red: sunlight, green: how much sky is seen, blue: what no lamp reaches
uniform vec3 hazeColor, haze;
uniform float lamps;
uniform vec3 underLamps;          // how many times brighter than under the sky, for what lies flat

void main() {
    vec3 light = texture(groundLight, lightPlace.xy).rgb;
    vec3 lit = mix(ambient + sunlight * light.r, ambient * underLamps, (1. - light.b) * lamps) * light.g;
    color = vec4(mix(lit, hazeColor, clamp(lightPlace.z, 0., haze.z)), 1.);
}
