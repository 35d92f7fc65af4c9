// The interface: its pictures in their tint, always at full brightness. Neither the room's light nor the player's setting reaches it.
uniform sampler2D sheet;

void main()
{
    gl_FragColor = texture2D(sheet, uv) * color;
}
