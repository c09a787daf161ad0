/*
 * Gives heads of many kinds their skull, hair, beard and headwear. A record overrides a few
 * measures of Person, such as the height of eyes and brow, and then the steps AddSkull and
 * AddHair, which work on a Sculpture. Take sets the material and colour for what is added after
 * it, so the order of calls decides what is hair and what is cloth. Woman, Man and BeardedMan
 * serve as bases: their heirs keep the measures and replace or extend the hair.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Girl : Person
{
    static readonly Vector3 band = Dough.Colour(0xFF5D7E);

    public override float Seen => 1.68f;
    protected override float Eyes => -.055f;
    protected override float Brow => .115f;
    protected override bool HasLashes => true;

    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .1f, -.08f, .55f, .5f, .49f, gloss: Shine);
        // Angles are mirrored by side. At 0 both strands start at the same place, and only their
        // sweep of 8 and -8 parts them.
        foreach (var (around, down) in new[] { (0, 62), (22, 62), (44, 68), (64, 92), (84, 100), (108, 110), (135, 115), (165, 115) })
            foreach (var side in sides) head.Strand(around * side, down, swept: around == 0 ? 8 * side : 0);
        foreach (var side in sides)
        {
            // A bunch of hair that leaves the head at the side, hangs down and flicks outwards at
            // its end. The ball after it gives it body.
            head.Lock(.09f, .05f, .02f, new(.58f * side, .1f, -.08f), new(.72f * side, .04f, -.06f), new(.78f * side, -.14f, -.04f), new(.74f * side, -.3f, -.02f), new(.78f * side, -.38f, 0));
            head.Ball(.7f * side, -.08f, -.06f, .14f, .19f, .14f, .08f, 14 * side, Shine);
        }
        // From here on the colour is the band's, so hair has to be added above this line.
        head.Take(Part.Things, band);
        foreach (var side in sides) head.Ball(.58f * side, .1f, -.05f, .09f, .11f, .11f, .01f, gloss: .5f);
    }
}

sealed record Boy : Person
{
    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .11f, -.09f, .49f, .46f, .44f, gloss: Shine);
        // These are not mirrored: they are written out for both sides and all swept by 14, so the
        // hair falls one way.
        foreach (var (around, down) in new[] { (-70, 74), (-48, 62), (-26, 62), (-4, 64), (18, 66), (40, 72), (66, 84), (90, 88), (115, 105), (145, 112), (180, 112), (-90, 86), (-115, 105), (-145, 112) })
            head.Strand(around, down, end: .08f, swept: 14);
        // Two tufts start near the same spot on the crown and lean apart, to .13 on one side and
        // -.16 on the other.
        head.Lock(.075f, .02f, .05f, new(.02f, .54f, -.04f), new(0, .7f, -.05f), new(.13f, .78f, -.04f));
        head.Lock(.06f, .02f, .05f, new(0, .54f, -.04f), new(-.06f, .65f, -.04f), new(-.16f, .66f, -.03f));
    }
}

/// <summary>
/// CurlyWoman and Grandma build on this, so a change to its measures reaches them where they don't
/// override it.
/// </summary>
record Woman : Person
{
    public override float Seen => 1.56f;
    protected override float Eyes => -.01f;
    protected override float Size => .105f;
    protected override float Brow => .17f;
    protected override bool HasLashes => true;

    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .09f, -.1f, .51f, .49f, .46f, gloss: Shine);
        // Sits lower and further back than the first ball, which fills the hair behind the neck.
        head.Ball(0, -.12f, -.24f, .54f, .28f, .3f, .1f, gloss: Shine);
        // The fringe parts between -12 and 20: strands on the negative side sweep by -20, the
        // others by 24.
        foreach (var (around, down) in new[] { (-12, 50), (-34, 66), (-56, 80), (20, 50), (40, 62), (60, 78) }) head.Strand(around, down, .14f, .09f, around < 0 ? -20 : 24);
        foreach (var side in sides)
        {
            // The locks fall beside the face, draw in to .47 and turn out again to .54 at the
            // ends.
            head.Lock(.15f, .1f, .02f, new(.36f * side, .36f, .06f), new(.52f * side, .12f, .04f), new(.54f * side, -.18f, .04f), new(.47f * side, -.36f, .1f), new(.54f * side, -.42f, .12f));
            head.Lock(.15f, .1f, .02f, new(.3f * side, .42f, -.1f), new(.55f * side, .1f, -.1f), new(.6f * side, -.2f, -.08f), new(.56f * side, -.36f, -.04f), new(.66f * side, -.41f, -.02f));
        }
    }
}

/// <summary>Cut below the ears.</summary>
sealed record Child : Person
{
    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .1f, -.09f, .53f, .49f, .47f, gloss: Shine);
        // The bounds are exclusive: the strands from -48 to 44 are swept, while those at 66 and
        // -68 already hang straight.
        foreach (var (around, down) in new[] { (-4, 62), (20, 66), (44, 74), (66, 100), (86, 116), (110, 120), (136, 122), (165, 122), (-26, 62), (-48, 70), (-68, 100), (-88, 116), (-112, 120), (-138, 122) })
            head.Strand(around, down, .15f, .11f, around is > -66 and < 66 ? 14 : 0);
    }
}

sealed record CurlyWoman : Woman
{
    /// <summary>
    /// Without a call to the base, the curls replace the long hair instead of lying over it.
    /// </summary>
    protected override void AddHair(Sculpture head) => head.Curls(.17f, 135);
}

sealed record CurlyMan : Man
{
    protected override void AddHair(Sculpture head) => head.Curls(.12f, 95);
}

sealed record BaldMan : Man
{
    /// <summary>
    /// Adds nothing, which leaves the skull bare while the other traits of Man stay.
    /// </summary>
    protected override void AddHair(Sculpture head) { }
}

record Man : Person
{
    protected override float Eyes => .01f;
    protected override float Size => .1f;
    protected override float Brow => .19f;
    protected override float BrowThick => .026f;
    protected override float Nose => .07f;

    /// <summary>
    /// Two balls: the skull, and a lower, narrower one that sits further forward as the jaw.
    /// </summary>
    protected override void AddSkull(Sculpture head)
    {
        head.Ball(0, .05f, 0, .45f, .46f, .43f, .16f);
        head.Ball(0, -.2f, .06f, .4f, .24f, .34f, .16f);
    }

    /// <summary>
    /// Leaves white in force afterwards. A caller that goes on must Take its own colour first, as
    /// Santa does, or call this last, as Grandpa does.
    /// </summary>
    protected static void AddMoustache(Sculpture head)
    {
        head.Take(Part.Things, white);
        foreach (var side in sides) head.Lock(.06f, .02f, .03f, new(.02f * side, -.165f, .47f), new(.12f * side, -.175f, .46f), new(.24f * side, -.15f, .41f));
    }

    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .14f, -.1f, .47f, .44f, .43f, gloss: Shine);
        // Covers the sides and the back only; from 72 degrees forward the combed locks take over.
        foreach (var side in sides)
            foreach (var (around, down) in new[] { (72, 84), (95, 92), (120, 108), (150, 112), (180, 112) }) head.Strand(around * side, down, .1f, .06f);
        // Combed back.
        for (var across = -48; across <= 48; across += 16)
        {
            // Gives a point over an ellipsoid around (0, .13, -.05). Positive along lies towards
            // the face, negative towards the back, and high scales the distance: 1 is on the
            // surface. On(0, 1) with across 0 is (0, .55, -.05).
            Vector3 On(float along, float high)
            {
                // A fifth of along is added to across, so a lock runs aslant: the middle one
                // starts 11.6 degrees to one side and ends 12 to the other.
                var ((x, up), (back, y)) = (MathF.SinCos((across + along * .2f) * MathF.PI / 180), MathF.SinCos(along * MathF.PI / 180));
                return new(.42f * high * x, .13f + .42f * high * up * y, -.05f + .4f * high * up * back);
            }
            // Highest in the middle, 1.22, and about 1.11 for the outermost locks at 48 degrees.
            var quiff = 1.12f + .1f * MathF.Cos(across * MathF.PI / 90);
            head.Lock(.09f, .1f, .035f, On(58, .97f), On(42, quiff), On(14, quiff), On(-20, 1.05f), On(-60, 1));
        }
    }
}

sealed record Grandma : Woman
{
    public override float Seen => 1.42f;
    protected override bool HasLashes => false;

    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .1f, -.09f, .49f, .47f, .45f, gloss: Shine);
        // Strands in front stay short, from 54 at angle 10 to about 72 at 54. Past 60 the other
        // formula jumps to about 94 and grows slowly to 101.
        foreach (var around in new[] { 10, 32, 54, 76, 98, 122, 150 })
            foreach (var side in sides) head.Strand(around * side, around < 60 ? 50 + around * .4f : 86 + around * .1f, .12f, .11f);
        head.Ball(0, .66f, -.06f, .22f, .18f, .2f, .04f, gloss: Shine);
        head.Lock(.07f, .06f, .03f, new(-.16f, .66f, .08f), new(0, .74f, .12f), new(.16f, .68f, .08f));
        // The bun and its lock are still hair; only the glasses get this colour. They are given
        // Eyes so that they follow the eyes' height.
        head.Take(Part.Things, Dough.Colour(0x8A63D2));
        AddGlasses(head, Eyes);
    }

    static void AddGlasses(Sculpture head, float y)
    {
        // Thicker ones would throw shadows on the face.
        const float wide = .165f, thick = .0145f;
        foreach (var side in sides)
        {
            // Seventeen points for sixteen steps: the last falls on the first and closes the ring.
            head.Lock(thick, thick, 0, [.. Enumerable.Range(0, 17).Select(i => new Vector3(Apart * side + wide * MathF.Sin(i * MathF.Tau / 16), y - .01f + wide * MathF.Cos(i * MathF.Tau / 16), .5f))]);
            head.Lock(thick, thick, 0, new((Apart + wide) * side, y, .5f), new(.46f * side, y, .3f), new(.5f * side, y, 0));
        }
        // The bridge joins the inner edges of the two rings, which needs Apart to be greater than
        // wide.
        head.Lock(thick, thick, 0, new(wide - Apart, y, .5f), new(0, y + .03f, .52f), new(Apart - wide, y, .5f));
    }
}

record BeardedMan : Man
{
    public override float Seen => 1.48f;
    protected override float Mouth => -.2f;

    protected override void AddHair(Sculpture head)
    {
        // The beard takes whatever colour is in force. The base leaves it at that of the hair, so
        // both match.
        base.AddHair(head);
        AddBeard(head, .12f);
    }

    protected static void AddBeard(Sculpture head, float size)
    {
        head.Ball(0, -.23f, .01f, .44f, .26f, .37f);
        // Nineteen balls from -85.5 to 85.5 degrees. The square of x lifts the ends: the chin is
        // at -.4, the last ball beside the ear at about -.04.
        for (var i = -9; i <= 9; i++)
        {
            var (x, z) = MathF.SinCos(i * 9.5f * MathF.PI / 180);
            head.Ball(.41f * x, -.4f + .36f * x * x, .02f + .3f * z, size, size, size, .03f);
        }
    }
}

sealed record TurbanedMan : BeardedMan
{
    protected override void AddHair(Sculpture head)
    {
        // Comes before the first Take, or the beard would have the turban's colour. The base is
        // not called, as the turban covers the hair.
        AddBeard(head, .12f);
        head.Take(Part.Things, Dough.Colour(0x7D6BE0));
        head.Ball(0, .4f, -.06f, .5f, .34f, .46f, .02f);
        // Its folds cross above the brow.
        for (var i = 0; i < 4; i++)
            foreach (var side in sides)
                head.Lock(.1f, .1f, .02f, new(-.08f * side, .27f + i * .02f, .42f), new(.24f * side, .3f + i * .1f, .36f - i * .04f), new((.47f - i * i * .012f) * side, .28f + i * .1f, .04f), new(.3f * side, .3f + i * .08f, -.34f));
        head.Take(Part.Things, gold);
        head.Ball(0, .34f, .53f, .06f, .075f, .05f, .01f, gloss: .7f);
    }
}

sealed record Santa : BeardedMan
{
    public override float Seen => 1.66f;

    protected override void AddHair(Sculpture head)
    {
        // The beard keeps the hair's colour, and the moustache then leaves white in force, so red
        // must be taken before the cap.
        AddBeard(head, .13f);
        AddMoustache(head);
        head.Take(Part.Things, Dough.Colour(0xEE4259));
        head.Ball(0, .3f, -.06f, .47f, .4f, .45f, gloss: Shine);
        // The cap's tip rises to .7, bends over and hangs at (.6, .4), thinning from .3 to .07.
        // The pompom sits just below that end.
        head.Lock(.3f, .07f, .05f, new(.02f, .5f, -.04f), new(.2f, .7f, -.04f), new(.48f, .64f, -.04f), new(.6f, .4f, -.02f));
        head.Take(Part.Things, white);
        for (var i = 0; i < 20; i++)
        {
            // Twenty balls, 18 degrees apart, form the fur rim. At .11 they are wide enough to run
            // into each other.
            var (x, z) = MathF.SinCos(i * MathF.Tau / 20);
            head.Ball(.47f * x, .24f, -.04f + .44f * z, .11f, .1f, .11f, .03f);
        }
        head.Ball(.62f, .34f, 0, .11f, .11f, .11f, .02f);
    }
}

sealed record Grandpa : Man
{
    /// <summary>
    /// Lower than the moustache, which lies between -.175 and -.15, so the mouth stays visible.
    /// </summary>
    protected override float Mouth => -.265f;

    protected override void AddHair(Sculpture head)
    {
        // Tufts at the sides and back leave the crown bare. They come before the moustache, which
        // changes the colour to white.
        foreach (var side in sides)
            foreach (var (x, y, z, size) in new[] { (.45f, .2f, .04f, .12f), (.49f, .08f, -.02f, .13f), (.46f, .2f, -.16f, .15f), (.48f, .02f, -.18f, .15f), (.36f, .1f, -.3f, .2f) })
                head.Ball(x * side, y, z, size, size, size, .02f);
        AddMoustache(head);
    }
}

sealed record Baby : Person
{
    protected override float Eyes => -.08f;
    protected override float Mouth => -.26f;
    protected override float Brow => .09f;
    protected override float BrowThick => .011f;

    /// <summary>
    /// The cheeks and chin are balls of their own, low and forward, which makes the face widest
    /// below the eyes.
    /// </summary>
    protected override void AddSkull(Sculpture head)
    {
        head.Ball(0, .07f, 0, .48f, .48f, .46f, .16f);
        foreach (var side in sides) head.Ball(.22f * side, -.15f, .1f, .27f, .22f, .28f, .16f);
        head.Ball(0, -.22f, .1f, .26f, .19f, .28f, .14f);
    }

    /// <summary>
    /// A single lock rises from the crown to .64, then curls forward and down over the forehead.
    /// </summary>
    protected override void AddHair(Sculpture head) =>
        head.Lock(.075f, .03f, .03f, new(.05f, .53f, .04f), new(-.02f, .64f, .08f), new(-.12f, .62f, .16f), new(-.13f, .52f, .22f), new(-.05f, .49f, .25f));
}
