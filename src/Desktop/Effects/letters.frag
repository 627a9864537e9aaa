in vec2 surface;
in vec4 paint;
uniform sampler2D letters;
out vec4 color;

void main()
{
    color = texture(letters, surface) * vec4(paint.rgb * paint.a, paint.a);
}
