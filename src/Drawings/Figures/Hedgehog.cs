/*
 * Models a hedgehog, whose trunk and head are covered in rows of single spines. AddCoat and
 * AddHead work out where each spine begins and ends, and Spine shapes it and colours its tip. On
 * the head the spiny part comes first and the bare face is set into its front.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Hedgehog : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xF2C79E);
    protected override Vector3 Belly => Dough.Colour(0xFFE6CC);
    protected override Vector3 Paws => Dough.Colour(0xE0A27C);
    protected override float Stout => 1.2f;

    static readonly Vector3 spine = Dough.Colour(0x7A4F48), tip = Dough.Colour(0xC99A7C), nose = Dough.Colour(0x3A2433);

    protected override void AddTail(Dough dough, Vector3[] way) { }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // A dark ground beneath the spines, so that no fur shows between them.
        dough.Limb(back(-.1f, .1f), .36f, back(1, .14f), .34f, spine, .04f);
        for (var ring = 0; ring < 6; ring++)
            for (var i = 0; i < 7; i++)
            {
                // Fans seven spines over the back, from -1.5 to 1.5 radians, with odd rings
                // shifted by half a step of .25.
                var (sin, cos) = MathF.SinCos((i - 3 + ring % 2 * .5f) * .5f);
                var root = back(ring * .24f - .24f, .1f + cos * .3f) + Vector3.Transform(new(sin * .32f, 0, 0), turned);
                // The end lies further out, .52 against .3, and .26 back along the trunk, so that
                // spines lean instead of standing straight; .9 shortens them a little.
                Spine(dough, root, root + (back(ring * .24f - .5f, .1f + cos * .52f) + Vector3.Transform(new(sin * .54f, 0, 0), turned) - root) * .9f);
            }
    }

    static void Spine(Dough dough, Vector3 root, Vector3 end)
    {
        dough.Limb(root, .085f, end, .012f, spine, .02f);
        // Paints around the end, so it has to follow the limb it colours.
        dough.Paint(end, new(.13f), tip, .6f, Quaternion.Identity);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        dough.Ball(ofHead(new(0, .08f, -.12f)), new(.46f, .42f, .38f), spine, .05f, turned);
        for (var ring = 0; ring < 3; ring++)
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 4 + ring % 2 * .5f) * .42f);
                // Rings shrink from .42 to .22 as they go back, following the round head.
                var far = .42f - ring * .1f;
                Spine(dough, ofHead(new(sin * far, .06f + cos * far, .02f - ring * .16f)), ofHead(new(sin * (far + .2f), .06f + cos * (far + .2f), -.1f - ring * .2f)));
            }
        // Read only after the spines, which add lumps too, so that it is the number of the face
        // and not of a spine.
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, -.03f, .06f)), new(.43f, .38f, .38f), Fur, .04f, turned);
        dough.Limb(ofHead(new(0, -.1f, .3f)), .17f, ofHead(new(0, -.07f, .5f)), .08f, Fur, .1f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.35f * side, .24f, .14f)), new(.12f, .12f, .07f), Fur, .03f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .19f, .04f, .115f);
        face.Cheeks(.3f, -.12f);
        face.Mouth(Says, -.22f, .12f);
        dough.Ball(ofHead(new(0, -.05f, .58f)), new(.075f, .065f, .06f), nose, .01f, turned, .8f);
    }
}
