using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>What of a person's head is seen in one picture. Skin, hair and brows are light gray: each person has other colours.</summary>
enum Part { Skin, Hair, Things, Brows, Face }

/// <summary>The head of somebody who looks along z, with its chin at -0.42.</summary>
abstract record Person
{
    const int Side = 512;

    protected static readonly Vector3 skin = new(.8f), hair = new(.5f), ink = Dough.Colour(0x2B1C2B), lips = Dough.Colour(0x8A2440), white = Dough.Colour(0xFFFDF8), gold = Dough.Colour(0xFFC53A);

    protected static readonly int[] sides = [-1, 1];

    /// <summary>How much room it has in its pictures.</summary>
    public virtual float Seen => 1.6f;

    protected virtual float Eyes => -.03f;
    protected virtual float Apart => .2f;
    protected virtual float Size => .112f;
    protected virtual float Mouth => -.235f;
    protected virtual float Brow => .155f;
    protected virtual float BrowThick => .015f;
    protected virtual float Nose => .045f;
    protected virtual bool HasLashes => false;

    public static IEnumerable<(string Name, Func<Cake> Form)> Pictures =>
        from person in new (string Name, Person Head)[]
        {
            ("girl", new Girl()), ("boy", new Boy()), ("woman", new Woman()), ("man", new Man()), ("grandma", new Grandma()), ("grandpa", new Grandpa()), ("baby", new Baby()),
            ("child", new Child()), ("curly woman", new CurlyWoman()), ("curly man", new CurlyMan()), ("bald man", new BaldMan()), ("bearded man", new BeardedMan()), ("man in a turban", new TurbanedMan()), ("Santa", new Santa()),
        }
        from part in Enum.GetValues<Part>()
        select ($"{part.ToString().ToLowerInvariant()} of a {person.Name}", new Func<Cake>(() => person.Head.Bake(part)));

    Cake Bake(Part part) => new(new Sculpture(this, part).Dough, Side, Seen, new(0, Seen * .43f - .42f), OnlyHands: true);

    protected abstract void AddHair(Sculpture head);

    protected virtual void AddSkull(Sculpture head)
    {
        head.Ball(0, .04f, 0, .46f, .46f, .44f, .16f);
        foreach (var side in sides) head.Ball(.2f * side, -.14f, .1f, .26f, .22f, .28f, .16f);
        head.Ball(0, -.22f, .1f, .24f, .19f, .28f, .14f);
    }

    /// <summary>Everything is counted from the middle of the head.</summary>
    protected sealed class Sculpture
    {
        readonly Quaternion turned = Quaternion.CreateFromYawPitchRoll(-Animal.Aside * MathF.PI / 180, 0, 0);
        readonly Part wanted;
        Vector3 colour;

        public Dough Dough { get; } = new();

        public Sculpture(Person person, Part wanted)
        {
            this.wanted = wanted;
            Take(Part.Skin, skin);
            person.AddSkull(this);
            foreach (var side in sides)
            {
                Ball(.47f * side, -.05f, -.02f, .1f, .13f, .07f, .03f);
                Ball(.49f * side, -.05f, .03f, .05f, .08f, .04f, .03f);
            }
            var face = new Face(Dough, 0, At, turned);
            face.Cheeks(.31f, -.17f, .13f, new(.95f, .58f, .66f));
            Ball(0, -.11f, .45f, person.Nose, person.Nose * .85f, .045f, .05f);
            if (wanted is Part.Face or Part.Brows)
            {
                Take(Part.Face, white);
                face.Eyes(Figures.Eyes.Open, person.Apart, person.Eyes, person.Size, rim: true);
                if (person.HasLashes)
                    foreach (var side in sides)
                        foreach (var (out1, up1, out2, up2) in new[] { (.66f, .82f, .94f, 1.08f), (.82f, .5f, 1.14f, .7f) })
                            face.Draw(ink, .012f, new((person.Apart + person.Size * out1) * side, person.Eyes + person.Size * up1), new((person.Apart + person.Size * out2) * side, person.Eyes + person.Size * up2));
                face.Draw(lips, .017f, [.. new[] { -1, -.6f, 0, .6f, 1 }.Select(x => new Vector2(x * .115f, person.Mouth + .04f * (1.3f * x * x - 1)))]);
                Take(Part.Brows, hair);
                foreach (var side in sides) face.Draw(hair, person.BrowThick, new(side * .14f, person.Brow + .012f), new(side * .2f, person.Brow + .026f), new(side * .27f, person.Brow - .004f));
            }
            Take(Part.Hair, hair);
            person.AddHair(this);
        }

        public void Take(Part part, Vector3 colour) => (Dough.IsHand, this.colour) = (part == wanted, colour);

        public Vector3 At(Vector3 p) => Vector3.Transform(p, turned);

        public void Ball(float x, float y, float z, float wide, float high, float deep, float melts = 0, float lean = 0, float gloss = .1f) =>
            Dough.Ball(At(new(x, y, z)), new(wide, high, deep), colour, melts, turned * Quaternion.CreateFromYawPitchRoll(0, 0, lean * MathF.PI / 180), gloss);

        public void Lock(float thick, float end, float melts, params Vector3[] way) =>
            Dough.Hose([.. way.Select(At)], thick, end, colour, melts, wrinkled: false, gloss: .22f, pieces: Math.Max(10, way.Length * 2));

        /// <param name="down">Degrees from the crown to their lower end.</param>
        public void Curls(float size, int down)
        {
            Ball(0, .12f, -.1f, .47f, .44f, .44f);
            const int all = 130;
            for (var i = 0; i < all; i++)
            {
                // As seeds lie in a sunflower.
                var (cos, around) = (1 - 2 * (i + .5f) / all, i * 2.39996f);
                var (sin, (x, z)) = (MathF.Sqrt(1 - cos * cos), MathF.SinCos(around));
                var low = MathF.Acos(cos) * 180 / MathF.PI;
                if (low > (z * sin > .3f ? Math.Min(down, 50 + 46 * MathF.Abs(x)) : down)) continue;
                Ball(.5f * sin * x, .1f + .47f * cos, -.05f + .46f * sin * z, size, size, size, .015f);
            }
        }

        /// <summary>Combed down from the crown.</summary>
        /// <param name="around">Degrees from the front to the side.</param>
        /// <param name="down">Degrees from the crown to its tip.</param>
        /// <param name="swept">Degrees by which its tip is farther around.</param>
        public void Strand(float around, float down, float thick = .14f, float end = .09f, float swept = 0, float from = 8)
        {
            Vector3 On(float share)
            {
                var (sin, cos) = MathF.SinCos((from + (down - from) * share) * MathF.PI / 180);
                var (x, z) = MathF.SinCos((around + swept * share) * MathF.PI / 180);
                // A head is rounder than a ball there.
                sin = MathF.Pow(sin, .8f);
                return new(.45f * sin * x, .08f + .43f * cos, -.04f + .42f * sin * z);
            }
            Lock(thick, end, .02f, On(0), On(.33f), On(.67f), On(1));
        }
    }
}

sealed record Girl : Person
{
    static readonly Vector3 band = Dough.Colour(0xFF5D7E);

    public override float Seen => 1.8f;
    protected override float Eyes => -.055f;
    protected override float Brow => .115f;
    protected override bool HasLashes => true;

    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .1f, -.08f, .55f, .5f, .49f, gloss: .22f);
        foreach (var (around, down) in new[] { (0, 62), (22, 62), (44, 68), (64, 92), (84, 100), (108, 110), (135, 115), (165, 115) })
            foreach (var side in sides) head.Strand(around * side, down, swept: around == 0 ? 8 * side : 0);
        foreach (var side in sides)
        {
            head.Lock(.09f, .05f, .02f, new(.58f * side, .1f, -.08f), new(.72f * side, .04f, -.06f), new(.78f * side, -.14f, -.04f), new(.74f * side, -.3f, -.02f), new(.78f * side, -.38f, 0));
            head.Ball(.7f * side, -.08f, -.06f, .14f, .19f, .14f, .08f, 14 * side, .15f);
        }
        head.Take(Part.Things, band);
        foreach (var side in sides) head.Ball(.58f * side, .1f, -.05f, .09f, .11f, .11f, .01f, gloss: .5f);
    }
}

sealed record Boy : Person
{
    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .11f, -.09f, .49f, .46f, .44f, gloss: .22f);
        foreach (var (around, down) in new[] { (-70, 74), (-48, 62), (-26, 62), (-4, 64), (18, 66), (40, 72), (66, 84), (90, 88), (115, 105), (145, 112), (180, 112), (-90, 86), (-115, 105), (-145, 112) })
            head.Strand(around, down, end: .08f, swept: 14);
        head.Lock(.075f, .02f, .05f, new(.02f, .54f, -.04f), new(0, .7f, -.05f), new(.13f, .78f, -.04f));
        head.Lock(.06f, .02f, .05f, new(0, .54f, -.04f), new(-.06f, .65f, -.04f), new(-.16f, .66f, -.03f));
    }
}

record Woman : Person
{
    public override float Seen => 1.7f;
    protected override float Eyes => -.01f;
    protected override float Size => .105f;
    protected override float Brow => .17f;
    protected override bool HasLashes => true;

    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .09f, -.1f, .51f, .49f, .46f, gloss: .22f);
        head.Ball(0, -.12f, -.24f, .54f, .28f, .3f, .1f, gloss: .22f);
        foreach (var (around, down) in new[] { (-12, 50), (-34, 66), (-56, 80), (20, 50), (40, 62), (60, 78) }) head.Strand(around, down, .14f, .09f, around < 0 ? -20 : 24);
        foreach (var side in sides)
        {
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
        head.Ball(0, .1f, -.09f, .53f, .49f, .47f, gloss: .22f);
        foreach (var (around, down) in new[] { (-4, 62), (20, 66), (44, 74), (66, 100), (86, 116), (110, 120), (136, 122), (165, 122), (-26, 62), (-48, 70), (-68, 100), (-88, 116), (-112, 120), (-138, 122) })
            head.Strand(around, down, .15f, .11f, around is > -66 and < 66 ? 14 : 0);
    }
}

sealed record CurlyWoman : Woman
{
    protected override void AddHair(Sculpture head) => head.Curls(.17f, 135);
}

sealed record CurlyMan : Man
{
    protected override void AddHair(Sculpture head) => head.Curls(.12f, 95);
}

sealed record BaldMan : Man
{
    protected override void AddHair(Sculpture head) { }
}

record Man : Person
{
    protected override float Eyes => .01f;
    protected override float Size => .1f;
    protected override float Brow => .19f;
    protected override float BrowThick => .026f;
    protected override float Nose => .07f;

    protected override void AddSkull(Sculpture head)
    {
        head.Ball(0, .05f, 0, .45f, .46f, .43f, .16f);
        head.Ball(0, -.2f, .06f, .4f, .24f, .34f, .16f);
    }

    protected static void AddMoustache(Sculpture head)
    {
        head.Take(Part.Things, white);
        foreach (var side in sides) head.Lock(.06f, .02f, .03f, new(.02f * side, -.165f, .47f), new(.12f * side, -.175f, .46f), new(.24f * side, -.15f, .41f));
    }

    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .14f, -.1f, .47f, .44f, .43f, gloss: .22f);
        foreach (var side in sides)
            foreach (var (around, down) in new[] { (72, 84), (95, 92), (120, 108), (150, 112), (180, 112) }) head.Strand(around * side, down, .1f, .06f);
        // Combed back.
        for (var across = -48; across <= 48; across += 16)
        {
            Vector3 On(float along, float high)
            {
                var ((x, up), (back, y)) = (MathF.SinCos((across + along * .2f) * MathF.PI / 180), MathF.SinCos(along * MathF.PI / 180));
                return new(.42f * high * x, .13f + .42f * high * up * y, -.05f + .4f * high * up * back);
            }
            var quiff = 1.12f + .1f * MathF.Cos(across * MathF.PI / 90);
            head.Lock(.09f, .1f, .035f, On(58, .97f), On(42, quiff), On(14, quiff), On(-20, 1.05f), On(-60, 1));
        }
    }
}

sealed record Grandma : Woman
{
    protected override bool HasLashes => false;

    protected override void AddHair(Sculpture head)
    {
        head.Ball(0, .1f, -.09f, .49f, .47f, .45f, gloss: .22f);
        foreach (var around in new[] { 10, 32, 54, 76, 98, 122, 150 })
            foreach (var side in sides) head.Strand(around * side, around < 60 ? 50 + around * .4f : 86 + around * .1f, .12f, .11f);
        head.Ball(0, .66f, -.06f, .22f, .18f, .2f, .04f, gloss: .22f);
        head.Lock(.07f, .06f, .03f, new(-.16f, .66f, .08f), new(0, .74f, .12f), new(.16f, .68f, .08f));
        head.Take(Part.Things, Dough.Colour(0x8A63D2));
        AddGlasses(head, Apart, Eyes);
    }

    static void AddGlasses(Sculpture head, float apart, float y)
    {
        const float wide = .165f;
        foreach (var side in sides)
        {
            head.Lock(.0145f, .0145f, 0, [.. Enumerable.Range(0, 17).Select(i => new Vector3(apart * side + wide * MathF.Sin(i * MathF.Tau / 16), y - .01f + wide * MathF.Cos(i * MathF.Tau / 16), .5f))]);
            head.Lock(.0145f, .0145f, 0, new((apart + wide) * side, y, .5f), new(.46f * side, y, .3f), new(.5f * side, y, 0));
        }
        head.Lock(.0145f, .0145f, 0, new(wide - apart, y, .5f), new(0, y + .03f, .52f), new(apart - wide, y, .5f));
    }
}

record BeardedMan : Man
{
    protected override float Mouth => -.2f;

    protected override void AddHair(Sculpture head)
    {
        base.AddHair(head);
        AddBeard(head, .12f);
    }

    protected static void AddBeard(Sculpture head, float size)
    {
        head.Ball(0, -.23f, .01f, .44f, .26f, .37f);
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
    public override float Seen => 1.8f;

    protected override void AddHair(Sculpture head)
    {
        AddBeard(head, .13f);
        AddMoustache(head);
        head.Take(Part.Things, Dough.Colour(0xEE4259));
        head.Ball(0, .3f, -.06f, .47f, .4f, .45f, gloss: .22f);
        head.Lock(.3f, .07f, .05f, new(.02f, .5f, -.04f), new(.2f, .7f, -.04f), new(.48f, .64f, -.04f), new(.6f, .4f, -.02f));
        head.Take(Part.Things, white);
        for (var i = 0; i < 20; i++)
        {
            var (x, z) = MathF.SinCos(i * MathF.Tau / 20);
            head.Ball(.47f * x, .24f, -.04f + .44f * z, .11f, .1f, .11f, .03f);
        }
        head.Ball(.62f, .34f, 0, .11f, .11f, .11f, .02f);
    }
}

sealed record Grandpa : Man
{
    protected override float Mouth => -.265f;

    protected override void AddHair(Sculpture head)
    {
        foreach (var side in sides)
        {
            foreach (var (x, y, z, size) in new[] { (.45f, .2f, .04f, .12f), (.49f, .08f, -.02f, .13f), (.46f, .2f, -.16f, .15f), (.48f, .02f, -.18f, .15f), (.36f, .1f, -.3f, .2f) })
                head.Ball(x * side, y, z, size, size, size, .02f);
        }
        AddMoustache(head);
    }
}

sealed record Baby : Person
{
    protected override float Eyes => -.08f;
    protected override float Mouth => -.26f;
    protected override float Brow => .09f;
    protected override float BrowThick => .011f;

    protected override void AddSkull(Sculpture head)
    {
        head.Ball(0, .07f, 0, .48f, .48f, .46f, .16f);
        foreach (var side in sides) head.Ball(.22f * side, -.15f, .1f, .27f, .22f, .28f, .16f);
        head.Ball(0, -.22f, .1f, .26f, .19f, .28f, .14f);
    }

    protected override void AddHair(Sculpture head) =>
        head.Lock(.075f, .03f, .03f, new(.05f, .53f, .04f), new(-.02f, .64f, .08f), new(-.12f, .62f, .16f), new(-.13f, .52f, .22f), new(-.05f, .49f, .25f));
}
