#version 330

in vec3 ambient, sunlight, shadowPlace;
out vec4 colour;

uniform sampler2DShadow shadowMap;

void main() {
    colour = vec4(ambient + sunlight * texture(shadowMap, shadowPlace), 1.);
}
