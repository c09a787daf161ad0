/*
 * Adds a monkey's rolled tail, round ears, tuft and pale face to Pet. In AddHead the fur comes
 * first and the pale patches over it, then Face with eyes, cheeks and mouth.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Monkey : Pet
{
    protected override Vector3 Fur => Dough.Colour(0x9A5E48);
    protected override Vector3 Belly => Dough.Colour(0xF7C8A0);

    static readonly Vector3 ink = Dough.Colour(0x6E3A4A);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        // Its end is rolled.
        var away = Vector3.Normalize((way[1] - way[0]) with { Y = 0 }) * .14f;
        // Six points on a circle of .14 that begins at the tail's last point: i = 1 lies .05 away
        // and .11 up, i = 6 .05 away and .11 down, so the roll stays open. The first two points of
        // way must differ in x or z, else away is not a number.
        var curl = Enumerable.Range(1, 6).Select(i => way[^1] + away - away * MathF.Cos(i * .9f) + new Vector3(0, .14f * MathF.Sin(i * .9f), 0));
        dough.Hose([.. way, .. curl], .075f, .045f, Fur, .06f, wrinkled: false, pieces: 24);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.5f * side, .02f, 0)), new(.18f, .2f, .08f), Fur, .03f, turned);
            dough.Ball(ofHead(new(.5f * side, .02f, .06f)), new(.11f, .13f, .04f), Belly, .02f, turned);
        }
        dough.Ball(ofHead(default), new(.45f, .44f, .43f), Fur, .04f, turned);
        dough.Hose([ofHead(new(0, .4f, .1f)), ofHead(new(.02f, .54f, .06f)), ofHead(new(.1f, .56f, .02f))], .07f, .03f, Fur, .05f);
        // Read after ears, skull and tuft, so the index for Face is that of the first pale patch
        // and not of the fur.
        var head = dough.Lumps;
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.15f * side, .06f, .22f)), new(.21f, .23f, .23f), Belly, .06f, turned);
        dough.Ball(ofHead(new(0, -.18f, .24f)), new(.33f, .23f, .27f), Belly, .1f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .16f, .07f, .115f);
        face.Cheeks(.27f, -.1f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.035f * side, -.08f), new(.018f, .022f, .015f), ink, 0, turned);
        face.Mouth(Says, -.2f, .18f);
    }
}
