/*
 * Sets up an upright kangaroo on top of Pet. The constructor gives the joints their places, and
 * the overrides add tail, pouch and head to the dough. Parts are placed through the functions and
 * turns that are handed in, so they follow the pose. In AddHead the balls come first, as Face is
 * made with the dough that holds them.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>It stands upright, with a little one in its pouch.</summary>
sealed record Kangaroo : Pet
{
    public Kangaroo()
    {
        Turn = -30;
        Hip = new(0, .5f, -.16f);
        Chest = new(0, .94f, 0);
        HeadAt = new(0, 1.46f, .1f);
        Head = new(16, 0, 0);
        // The first two feet are held up at .78 like hands, the last two stand on the ground at 0.
        Feet = [new(.3f, .78f, .4f), new(-.3f, .78f, .4f), new(.24f, 0, .1f), new(-.24f, 0, .1f)];
        Tail = [new(0, .4f, -.4f), new(0, .18f, -.68f), new(.06f, .12f, -.96f), new(.16f, .14f, -1.24f)];
    }

    protected override Vector3 Fur => Dough.Colour(0xD98B5A);
    protected override Vector3 Belly => Dough.Colour(0xFFE3C4);
    protected override Vector3 Paws => Dough.Colour(0xB3683F);

    static readonly Vector3 little = Dough.Colour(0xF0A878), pink = Dough.Colour(0xFFB3A6), nose = Dough.Colour(0x4A2C3A);

    protected override void AddTail(Dough dough, Vector3[] way) => dough.Hose(way, .17f, .06f, Fur, .1f, wrinkled: false);

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // It is seen while she is upright.
        if (Chest.Y < Hip.Y + .3f) return;
        // With the constructor's places Chest.Y is .94 and the limit is .5 + .3 = .8, so the pouch
        // is drawn. A pose that brings the chest below the limit leaves out pouch and little one
        // together.
        var pouch = back(.02f, -.38f);
        Vector3 OfLittleOne(float x, float y, float z) => pouch + Vector3.Transform(new(x, y, z), turned);
        dough.Ball(OfLittleOne(0, .2f, .1f), new(.17f, .16f, .15f), little, .02f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(OfLittleOne(.1f * side, .38f, .08f), new(.05f, .11f, .035f), little, .02f, turned * Turned(0, 0, -14 * side));
            dough.Ball(OfLittleOne(.065f * side, .22f, .235f), new(.025f, .033f, .02f), nose, 0, turned, .9f);
        }
        dough.Ball(OfLittleOne(0, .15f, .25f), new(.025f, .018f, .02f), nose, 0, turned, .8f);
        // The pouch reaches up to .17 and the little one's head down to .04, so the two overlap
        // and the head looks out at the top.
        dough.Ball(pouch, new(.25f, .17f, .18f), Belly, .05f, turned);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.39f, .39f, .39f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, -.17f, .26f)), new(.22f, .19f, .25f), Belly, .1f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            var ear = turned * Turned(0, 0, -20 * side);
            dough.Ball(ofHead(new(.28f * side, .54f, -.04f)), new(.12f, .28f, .08f), Fur, .05f, ear);
            dough.Ball(ofHead(new(.285f * side, .54f, .02f)), new(.07f, .2f, .05f), pink, .02f, ear);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .19f, .06f, .12f);
        face.Cheeks(.31f, -.1f);
        face.Mouth(Says, -.24f, .12f);
        dough.Ball(face.Skin(0, -.09f), new(.07f, .05f, .045f), nose, .01f, turned, .8f);
    }
}
