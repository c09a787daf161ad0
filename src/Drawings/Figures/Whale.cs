/*
 * Shapes a whale from Swimmer and lists its poses. All takes what Poses makes of a plain whale and
 * sets one more, in which it rests with its tail raised. AddHead puts a pale jaw under the head,
 * and then the face on both.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Whale : Swimmer
{
    public static Dictionary<string, SeaAnimal> All { get; } = new(Poses(new Whale()))
    {
        // Setting by key replaces a pose of the same name instead of throwing.
        ["rests"] = new Whale { Turn = new(-54, 2, 0), Head = new(26, 0, 0), Back = [new(0, 0, -.1f), new(0, -.08f, -.56f), new(0, .12f, -1.02f), new(0, .62f, -1.22f)], Left = new(.4f, -.36f, .1f), Right = new(-.3f, -.4f, -.1f) },
    };

    protected override Vector3 Skin => Dough.Colour(0x4A6FD6);
    protected override Vector3 Belly => Dough.Colour(0xEAF2FF);
    protected override (float, float, float) Thick => (.66f, .6f, .11f);

    static readonly Vector3 fold = Dough.Colour(0xB9CBF2);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, .08f, .02f)), new(.74f, .62f, .74f), Skin, .1f, turned);
        // It reaches .8 forward and the upper head only .76, so the pale jaw shows in front.
        dough.Ball(ofHead(new(0, -.24f, .12f)), new(.7f, .42f, .68f), Belly, .05f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .4f, .05f, .15f);
        face.Cheeks(.55f, -.15f);
        foreach (var x in new[] { -.3f, -.1f, .1f, .3f }) face.Draw(fold, .016f, new(x, -.42f), new(x * .97f, -.5f), new(x * .9f, -.58f));
        face.Mouth(Says, -.16f, .36f);
    }
}
