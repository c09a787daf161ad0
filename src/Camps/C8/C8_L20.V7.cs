/*
 * Builds a riddle game with eight riddles: a shadow is seen, a riddle is told, and the child taps
 * one of three animals. One table of riddles feeds the problems of the part C8_L20_V7, the pages
 * in "clues" and the trios of ThreeComeNear, so index i means the same riddle in all of them.
 * During play the part shows the page at problemNo, and the ThreeComeNear on that page then sets
 * out its animals. Six animal nodes are shared by all the riddles, so what one riddle changes on
 * them has to be put back for the next.
 */
using static Kestova.Camps.Musicians;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

public sealed partial class C8_L20
{
    // Somebody is only a shadow, on a sheet, a curtain, a tent or before the moon. Who is found steps out of it.
    public Node V7()
    {
        // The middle of light and shadow, at the left. Circle and Barn have -480 written out, so
        // they must change along with x. For every second riddle the picture is moved by -2 * x =
        // 960, which brings it to 480.
        const float x = -480, foot = -330;
        static Node Dark(Sprite who, float x, float y, float size) => ShadowOf(who, size, .78f).At(x, y).Floating();
        // One can still tell them apart.
        static Node Dim(float x) => Pic(Tower, x, 40, 820).Lit("#4A3F6B");
        // The glow is 1.9 times as wide as the disc: 1520 for a size of 800. Found replaces Light
        // and shadow together, so a light that should stay is called for again there.
        static Node Circle(float size, Color light) => AsOne(Pic("soft light", -480, 60, size * 1.9f), Pill("light", -480, 60, size, size, light.Fade(.82f)));
        // A method and not an array, so that Light and Found get nodes of their own.
        static Node[] Barn() => [Plank(-480, 40, 900, 820, "#C9574B"), Flat("trim", -480, 0, 790, 740, Color.White, 12), Flat("door", -480, -10, 740, 690, "#FFE9A8", 8)];
        // A sheet on a line, with a lamp behind it.
        Node[] sheet = [Pic("soft light", x, 60, 1300), Flat("line", x, 420, 1100, 10, "#B98A5E", 4), Flat("sheet", x, 50, 800, 740, "#FFF3D0", 16)];
        (string Line, string Answer, string Three, Place Place, Mood Hour, Node[] Light, Node Shadow, Node[] Found)[] riddles =
        [
            ("There was a bucket. / Somebody hit it with his tail. / Woof!", "dog", "cat, dog, cockerel", Place.Garden, Mood.Night, sheet,
                Dark("🪣", x, -70, 460),
                [Pic("soft light", x, 60, 1300), Animal(Dog, x - 60, 1.7f, foot, pose: Pose.Hold), Pic("🪣", x - 60, -250, 290).Turned(180).Bobs(0, 26, .1f).Bobs(0, 26, .7f)]),
            ("\"I'm a star,\" somebody said. / She washed her paw first.", "cat", "cow, pig, cat", Place.Theatre, Mood.Night, [Circle(800, "#FFF3B8")],
                Dark("🎤", x, 40, 560),
                [Circle(800, "#FFF3B8"), Plays(Cat, "🎤", x, 1.6f, foot), Pic("⭐", x + 330, 330, 190).Comes(.3f), Pic("⭐", x - 330, 280, 150).Comes(.5f)]),
            ("He stood under all the others. / His back hurts today.", "donkey", "donkey, cockerel, cat", Place.Hills, Mood.Night, [Pic("🌕", x, 60, 900)],
                Dim(x),
                [Pic("🌕", x, 60, 900), Animal(Donkey, x, 1.5f, foot, pose: Pose.Lie), Pic("🩹", x + 60, -180, 190), Animal(Rooster, x + 210, .8f, -120, pose: Pose.Cheer)]),
            ("It was dark, / and he shouted good morning.", "cockerel", "dog, cow, cockerel", Place.Bedroom, Mood.Night, [Circle(820, "#FFE9A8")],
                Dark("🛏️", x, 20, 560),
                [Circle(820, "#FFE9A8"), Animal(Rooster, x - 120, 1.5f, foot, pose: Pose.Cheer), Friend("panda", x + 230, Pose.Ears, 1, foot).Feels(Feeling.Tired)]),
            ("She wasn't on the stage. / She gave everybody milk.", "cow", "donkey, cow, dog", Place.Farm, Mood.Evening,
                [.. Barn()],
                Dark("🪑", x, -30, 520),
                [.. Barn(), Animal("🐄", x, 1.2f, foot, pose: Pose.Hold), Pic("🥛", x, -190, 250),
                    Pic("🥛", x + 300, -230, 220), Pic("🥛", x - 300, -230, 220)]),
            ("He lived in the mud next door / and danced in it.", "pig", "pig, cockerel, cow", Place.River, Mood.Evening, [Circle(840, "#FFD98A")],
                AsOne(Oval(x, -250, 640, 130, "#2A1C23"), Dark("🎶", x, 60, 460)),
                [Circle(840, "#FFD98A"), Oval(x, -300, 820, 150, "#8A5A3C", "#6B4632"), Animal("🐖", x, 1.35f, -250, pose: Pose.Jump).Bobs(0, 90, .1f).Bobs(0, 90, .7f),
                    Pic("💦", x + 320, -120, 260).Comes(.2f)]),
            ("He carried the piano. / Nobody could play it!", "donkey", "cat, donkey, pig", Place.Street, Mood.Night,
                [Pic("soft light", x, 60, 1300), Flat("blind", x, 40, 860, 800, "#FFE9A8", 24)],
                Dark("🎹", x, 0, 560),
                [Animal(Donkey, x - 60, 1.7f, foot, pose: Pose.Lie), Pic("🎹", x + 130, 110, 470).Moves(x + 130, 40, .1f, .2f), Pic("💫", x - 200, 330, 190).Comes(.3f)]),
            ("He stood at the very top, / and he lost a feather.", "cockerel", "dog, cockerel, pig", Place.Hills, Mood.Evening,
                [Circle(860, "#FFB84A"), Near("barn", x, -330, 800)],
                Dark("🪜", x, 200, 420),
                [Circle(860, "#FFB84A"), Near("barn", x, -330, 800), Animal(Rooster, x, 1.2f, 20, pose: Pose.Cheer).Wobbles(10, .2f).Wobbles(10, .8f),
                    Pic("🪶", x + 200, 300, 170).Moves(x + 380, -260, .2f, 1.5f)]),
        ];
        // Texts and clips both come from this one array, as Lacks wants as many clips as lines.
        string[] talk = ["There was a concert last night.", "Everybody heard something different!"];
        // " / " parts a riddle into the texts shown one after the other, but the clip is one: "It
        // was dark, / and he shouted good morning." gives two texts and a single spoken sentence.
        // The answer has to be the name of one of the animals below.
        var part = new C8_L20_V7
        {
            talkTexts = talk,
            talkClips = Spoken(talk),
            wrongClip = Spoken("No, I was in bed!", "jun"),
            problems =
            [
                .. riddles.Select(r => new C8_L20_V7_Problem
                {
                    texts = r.Line.Split(" / "),
                    clip = Spoken(r.Line.Replace(" / ", " ", StringComparison.Ordinal)),
                    answer = r.Answer,
                }),
            ],
        };
        // Made before the animals, whose "right" mark refers to it, and filled after them, because
        // the pages need the animals. The part finds it by this name and shows its child number
        // problemNo, so it may hold nothing but the pages, in the order of the riddles.
        var clues = Group("clues", 0, 0, World.Width, World.Height);
        // The names are compared with the answer when somebody is tapped, and the trios look them
        // up too.
        Node[] waiting = [.. new[] { ("donkey", Donkey), ("cow", "🐄"), ("cockerel", Rooster), ("pig", "🐖"), ("dog", Dog), ("cat", Cat) }.Select(((string Name, string Who) a) =>
        {
            const float size = 380;
            // The feet are at -190, the lower edge of a frame 380 high. Its name is what SetOut
            // looks for.
            var face = Named("face", Animal(a.Who, 0, a.Name is "donkey" or "cow" ? .82f : .95f, size / -2, pose: Pose.Sit));
            // OnTappedRight shows the child called "right" for a second before the next riddle
            // begins.
            return Group(a.Name, 0, 0, size * .9f, size,
                new Shape { Color = Color.Clear },
                face,
                Later("right", Group("", 0, 0, size, size, new Sparkling(), new Follows { before = face }, new TellsOn { pictures = clues })),
                WrongSign(size * .6f)).Calls(part.OnAnimalTapped);
        })];
        // The names must be parted by a comma and one space and be found among the six, or First
        // throws.
        ThreeComeNear Come(string three, bool left = false) => new() { Left = left, All = waiting, Three = [.. three.Split(", ").Select(name => waiting.First(animal => animal.Name == name))] };
        // The talk comes before the first clue page, and until then all six would lie on top of
        // each other at (0, 0).
        Come(riddles[0].Three).SetOut();
        // The shadow is on the one side and then on the other.
        foreach (var (i, r) in riddles.Index())
            clues.Add(Later(Page(r.Place, r.Hour, [Come(r.Three, i % 2 > 0), Until(AsOne([.. r.Light, r.Shadow]), r.Found).At(i % 2 > 0 ? -2 * x : 0, 0)])));
        // The animals are direct children of the scene, where Lacks looks for the answers. They
        // come after the clues and so stand in front of them.
        return Scene(part, [new Backdrop(Place.Hills, Mood.Night), Pic("🌕", x, 60, 900), Dim(x), clues, .. waiting]);
    }
}

/// <summary>With a riddle three animals come near.</summary>
public sealed class ThreeComeNear : Component
{
    /// <summary>
    /// Three has to be taken from All, and its order is the order from left to right.
    /// </summary>
    public Node[] All = [], Three = [];

    /// <summary>
    /// True puts the three at -750, -440 and -130, false at 130, 440 and 750, always across from
    /// the shadow.
    /// </summary>
    public bool Left;

    /// <summary>
    /// Runs when the part turns to this page, so the trio changes together with the clue.
    /// </summary>
    protected override void OnShown() => SetOut();

    public void SetOut()
    {
        foreach (var animal in All)
        {
            animal.Active = Three.Contains(animal);
            // Donkey and cockerel are each the answer twice, so a face must be back before its
            // animal is used again.
            animal["face"].Show();
        }
        // A position is the middle of the frame, so half the height, 190, is added to put the feet
        // on the ground.
        foreach (var (i, animal) in Three.Index()) animal.Position = new((Left ? -750 : 130) + i * 310, Kit.Ground + animal.Height / 2);
    }
}
