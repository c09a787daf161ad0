/*
 * Builds human heads out of soft lumps and bakes a separate picture for each part of a head.
 * Pictures pairs every person with every Part; when one of its functions is called, Bake makes a
 * Sculpture, whose constructor adds skull, ears, cheeks, nose, face and hair in that order. The
 * person supplies measures, skull and hair through its overrides. Take must come before the lumps
 * of a part, since it marks what follows as wanted or not, and Bake asks for the marked lumps
 * alone.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>What of a person's head is seen in one picture. Skin, hair and brows are light gray: each person has other colours.</summary>
enum Part { Skin, Hair, Things, Brows, Face }

/// <summary>The head of somebody who looks along z, with its chin at -0.42.</summary>
abstract record Person
{
    const int Side = 512;
    protected const float Apart = .2f, Shine = .22f;

    protected static readonly Vector3 skin = new(.8f), hair = new(.5f), ink = Dough.Colour(0x2B1C2B), lips = Dough.Colour(0x8A2440), white = Dough.Colour(0xFFFDF8), gold = Dough.Colour(0xFFC53A);

    protected static readonly int[] sides = [-1, 1];

    /// <summary>How much room it has in its pictures.</summary>
    public virtual float Seen => 1.42f;

    protected virtual float Eyes => -.03f;
    protected virtual float Size => .112f;
    protected virtual float Mouth => -.235f;
    protected virtual float Brow => .155f;
    protected virtual float BrowThick => .015f;
    protected virtual float Nose => .045f;
    protected virtual bool HasLashes => false;

    /// <summary>
    /// Fourteen people times five parts give 70 names, such as "skin of a girl". Heads are made
    /// anew whenever this is enumerated, but nothing is modelled until a function is called.
    /// </summary>
    public static IEnumerable<(string Name, Func<Cake> Form)> Pictures =>
        from person in new (string Name, Person Head)[]
        {
            ("girl", new Girl()), ("boy", new Boy()), ("woman", new Woman()), ("man", new Man()), ("grandma", new Grandma()), ("grandpa", new Grandpa()), ("baby", new Baby()),
            ("child", new Child()), ("curly woman", new CurlyWoman()), ("curly man", new CurlyMan()), ("bald man", new BaldMan()), ("bearded man", new BeardedMan()), ("man in a turban", new TurbanedMan()), ("Santa", new Santa()),
        }
        from part in Enum.GetValues<Part>()
        select ($"{part.ToString().ToLowerInvariant()} of a {person.Name}", new Func<Cake>(() => person.Head.Bake(part)));

    /// <summary>
    /// The middle of the picture lies .43 of Seen above the chin, so the chin keeps its place
    /// whatever Seen is: with 1.42 the middle is at .61 - .42 = .19.
    /// </summary>
    Cake Bake(Part part) => new(new Sculpture(this, part).Dough, Side, Seen, new(0, Seen * .43f - .42f), OnlyHands: true);

    protected abstract void AddHair(Sculpture head);

    protected virtual void AddSkull(Sculpture head)
    {
        // Its lowest point, .04 - .46 = -.42, is the chin from which Bake counts.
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

        /// <summary>
        /// The person's overrides run inside this constructor, so wanted must be set before the
        /// first Take; the field initialisers have made the Dough and the turn by then.
        /// </summary>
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
            // Pictures of skin, hair and things get no eyes, mouth or brows at all; for the two
            // others all of these are modelled, and Take decides which are marked.
            if (wanted is Part.Face or Part.Brows) AddFace(person, face);
            Take(Part.Hair, hair);
            person.AddHair(this);
        }

        void AddFace(Person person, Face face)
        {
            var (y, size) = (person.Eyes, person.Size);
            Take(Part.Face, white);
            face.Eyes(Figures.Eyes.Open, Apart, y, size, rim: true);
            // A parabola makes the smile: with Mouth at -.235 its middle is at -.275, and its
            // corners, .115 aside, are at -.223.
            face.Draw(lips, .017f, [.. new[] { -1, -.6f, 0, .6f, 1 }.Select(x => new Vector2(x * .115f, person.Mouth + .04f * (1.3f * x * x - 1)))]);
            foreach (var side in person.HasLashes ? sides : [])
            {
                // Counts from the middle of the eye in eye sizes, with x outwards on both sides.
                // For side 1 and size .112, Corner(.66, .82) is at .274, .062.
                Vector2 Corner(float x, float up) => new((Apart + size * x) * side, y + size * up);
                face.Draw(ink, .012f, Corner(.66f, .82f), Corner(.94f, 1.08f));
                face.Draw(ink, .012f, Corner(.82f, .5f), Corner(1.14f, .7f));
            }
            Take(Part.Brows, hair);
            foreach (var side in sides) face.Draw(hair, person.BrowThick, new(side * .14f, person.Brow + .012f), new(side * .2f, person.Brow + .026f), new(side * .27f, person.Brow - .004f));
        }

        /// <summary>
        /// Holds for all lumps until the next Take. The colour serves Ball and Lock, while Draw is
        /// given its own.
        /// </summary>
        public void Take(Part part, Vector3 colour) => (Dough.IsHand, this.colour) = (part == wanted, colour);

        public Vector3 At(Vector3 p) => Vector3.Transform(p, turned);

        /// <summary>
        /// The lean comes first, in the head's own frame, and then the turn of the whole head; the
        /// other order would tip the ball another way.
        /// </summary>
        public void Ball(float x, float y, float z, float wide, float high, float deep, float melts = 0, float lean = 0, float gloss = .1f) =>
            Dough.Ball(At(new(x, y, z)), new(wide, high, deep), colour, melts, turned * Quaternion.CreateFromYawPitchRoll(0, 0, lean * MathF.PI / 180), gloss);

        public void Lock(float thick, float end, float melts, params Vector3[] way) =>
            Dough.Hose([.. way.Select(At)], thick, end, colour, melts, wrinkled: false, gloss: Shine, pieces: Math.Max(10, way.Length * 2));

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
                // Keeps the forehead free: in front the curls end at 50 degrees in the middle and
                // at 73 where x is .5, unless down is less. The limit changes with the direction,
                // so the loop must go on after a curl that is too low.
                if (low > (z * sin > .3f ? Math.Min(down, 50 + 46 * MathF.Abs(x)) : down)) continue;
                Ball(.5f * sin * x, .1f + .47f * cos, -.05f + .46f * sin * z, size, size, size, .015f);
            }
        }

        /// <summary>Combed down from the crown.</summary>
        /// <param name="around">Degrees from the front to the side.</param>
        /// <param name="down">Degrees from the crown to its tip.</param>
        /// <param name="swept">Degrees by which its tip is farther around.</param>
        public void Strand(float around, float down, float thick = .14f, float end = .09f, float swept = 0)
        {
            Vector3 On(float share)
            {
                // Starts 8 degrees off the crown and ends at down, which must not pass 180: the
                // sine would be negative there, and its power below would be NaN.
                var (sin, cos) = MathF.SinCos((8 + (down - 8) * share) * MathF.PI / 180);
                var (x, z) = MathF.SinCos((around + swept * share) * MathF.PI / 180);
                // A head is rounder than a ball there.
                sin = MathF.Pow(sin, .8f);
                return new(.45f * sin * x, .08f + .43f * cos, -.04f + .42f * sin * z);
            }
            Lock(thick, end, .02f, On(0), On(.33f), On(.67f), On(1));
        }
    }
}
