// Leaves a mark wherever the picture is filled; nothing is seen of it.
uniform sampler2D sheet;

void main()
{
    if (texture2D(sheet, uv).a < 0.5) discard;
    gl_FragColor = vec4(1.0);
}
