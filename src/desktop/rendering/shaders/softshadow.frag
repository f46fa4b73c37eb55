#version 330

in vec2 inside;
in float strength;
out vec4 color;

void main() {
    float fromCore = length(max(abs(inside) - .35, 0.)) / .65;
    color = vec4(.24, .17, .38, strength * (1. - smoothstep(.1, 1., fromCore)));
}
