/*
 * Builds a find-it game of ten questions in which most finds jump to a cow's nose. Lands makes one
 * page, with three things on one side, the cow on the other and a reaction for the right choice.
 * V8 collects nine such pages and one made by hand, then takes the questions, the touch calls and
 * the backdrops from that same array, so they keep one order. The closing page shows a kite
 * carrying two friends away.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whatever is found hops to Cow's nose, wherever she is.
public sealed partial class C1_L21
{
    static Sprite Walking(char letter) => $"walking letter {letter}"!;

    /// <summary>Three things to choose from, in the order in which they stand there. The right one jumps onto her nose.</summary>
    static QuestionPage Lands(string line, string answer, Backdrop where, float zoom, Func<Node> cow, Feeling then, (string Name, Sprite Picture)[] things, params IEnumerable<IPiece?> more)
    {
        // The cow comes as a function because two nodes are needed: this one waits, and a second
        // call below makes the one that replaces her with another feeling.
        var waits = cow();
        // Her side decides the layout. With x 620 the three places stand as written; with x -620
        // they are mirrored, and so are the jump and the way she looks.
        var right = waits.Position.X > 0;
        // Letters have feet, things stand on stools.
        var walk = answer.Length == 1;
        (float X, float Y)[] at = walk ? [(-720, -190), (-280, -60), (130, -210)] : [(-720, -40), (-290, 20), (140, -50)];
        // There are three places, so a fourth thing would run past the end of at, and with only
        // two things the third stool would stand empty. An answer of one character counts as a
        // letter and gets no stools.
        return new(line, answer, View(where, zoom, 0, 60,
        [
            waits,
            .. at.Where(_ => !walk).Select(place => Near("stool", right ? place.X : -place.X, place.Y - 268, 340)),
            .. things.Select((thing, i) =>
            {
                const float size = 390;
                // For M among K, M and O, i is 1: the letter stands at (-280, -60) and jumps to x
                // 620 - 330 = 290, y -90, on the near side of the cow.
                var (x, y) = (right ? at[i].X : -at[i].X, at[i].Y);
                // The name has to equal the answer exactly, or the page has no right choice. The
                // jump runs from .1 to .6 and the first wobble waits until .7. The pieces in more
                // belong to the right choice alone.
                return thing.Name == answer
                    ? Spot(answer, x, y, size, size, Pic(thing.Picture, x, y, size), [new Instead { of = waits }, cow().Feels(then).Looks(right ? -8 : 8, 4),
                        Pic(thing.Picture, x, y, size).Moves(waits.Position.X + (right ? -330 : 330), -90, .1f, .5f).Grows(1.15f, .1f, .5f).Wobbles(8, .7f).Wobbles(8, 1.2f), .. more])
                    : Spot(thing.Name, thing.Picture, x, y, size, other => other);
            }),
        ]));
    }

    public Node V8()
    {
        (string, Sprite) kite = ("kite", "🪁"), light = ("light", "💡"), milk = ("milk", "🥛"), orange = ("orange", "🍊");
        // Gives each letter a name of one character, which is what Ask and Lands compare with the
        // answer.
        static (string, Sprite)[] Letters(string letters) => [.. letters.Select(l => ($"{l}", Walking(l)))];
        var part = new C1_L21_V8();
        // The fourth page does without Lands because the nose itself is the answer: the cow is
        // drawn large inside the spot, and nothing has to jump to her.
        QuestionPage[] pages =
        [
            Lands("I see an M. Do you?", "M", new(Place.Farm), 1.3f, () => Cow(620, -430, 1.25f), Feeling.Surprised, Letters("KMO")),
            Lands("It's round, and it grows on trees.", "orange", new(Place.Garden), 1.5f, () => Cow(-620, -430, 1.25f, Pose.Beg), Feeling.Yummy, [light, kite, orange]),
            Lands("k, k, kite! Where is the K?", "K", new(Place.Beach), 1.3f, () => Cow(620, -430, 1.25f, Pose.SitOnTheGround), Feeling.Laughs, Letters("LNK")),
            new("It's wet, and it sniffs. Touch it!", "nose", View(new(Place.Hills), 1.8f, 100, 80,
                Spot("nose", 250, -150, 560, 380, OnHerNose(Cow(300, -1100, 2.4f), "🪁"),
                    Cow(300, -1100, 2.4f).Feels(Feeling.Sneezes), Pic("💨", -130, -130, 330).Floating().Comes(.1f), Pic("🪁", 60, 0, 360).Moves(-400, 280, .1f, .7f)),
                Spot("milk", "🥛", -690, -190, 360, glass => glass))),
            Lands("What letter is round?", "O", new(Place.Snow), 1.3f, () => Cow(620, -430, 1.25f).Wears(Clothes.Scarf), Feeling.Surprised, Letters("MOL")),
            Lands("It's dark! Turn it on!", "light", new(Place.Farm, Mood.Night), 1.6f, () => Cow(-620, -430, 1.25f, Pose.Ears), Feeling.Happy, [orange, light, milk],
                Pic("soft light", -560, 0, 1100).Floating(), Pic("🦋", -240, 300, 150).Bobs(60, 40, .2f, .8f)),
            Lands("I see an N. Touch it!", "N", new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.4f, () => Cow(620, -430, 1.25f).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep), Feeling.Sneezes, Letters("KNM")),
            Lands("It has a tail, and it flies.", "kite", new(Place.Mountains), 1.3f, () => Cow(-620, -430, 1.25f, Pose.PointUp), Feeling.Surprised, [kite, milk, light]),
            Lands("l, l, light! What letter is it?", "L", new(Place.Kitchen), 1.4f, () => Cow(620, -430, 1.25f, Pose.Clap), Feeling.Laughs, Letters("LON")),
            Lands("It's white. Thank you, Cow!", "milk", new(Place.Farm, Mood.Evening), 1.6f, () => Cow(-620, -430, 1.25f, Pose.Explain), Feeling.Shy, [orange, kite, milk]),
        ];
        // Since the questions are read off the pages, a new page brings its own question and, in
        // the loop below, its own touch calls.
        part.problems = [.. pages.Select(page => Ask(page.Line, page.Answer))];
        foreach (var spot in pages.SelectMany(page => page.Spots)) spot.Calls(part.ClickItem);
        // In the end the kite lifts Pip up, and Fox holds on to her feet.
        var flight = Group("flight", 0, -520, 0, 0,
            Friend("fox", 0, Pose.Cheer, .75f, -380).Feels(Feeling.Surprised),
            Friend("pip", 0, Pose.Cheer, 1, 15).Feels(Feeling.Happy),
            Cord(Color.White, 6, new(95, 330), new(180, 400), new(230, 480)),
            Pic("🪁", 240, 500, 330));
        // A move starts as the one before it ends: .3 + 1.8 = 2.1, then 3, then 3.9, and the last
        // is over at 4.8. To lengthen one, shift the starts that follow.
        flight.Moves(-60, -60, .3f, 1.8f).Moves(0, -90, 2.1f, .9f).Moves(-60, -50, 3, .9f).Moves(0, -80, 3.9f, .9f);
        return On(Place.Hills, WithCounter(Scene(part, [new Approach { Enough = 0 }, WithEachQuestion(pages.Select(page => page.Page)).Fill(), part.wrongSign = WrongSign(180)]), part,
            Page(Place.Hills,
                new Confetti(),
                Stretched("scenery/lawn from above", 0, 0, 1960, 1120),
                Near("crown", -780, 260, 320),
                Near("crown", 800, -330, 300),
                Cow(-640, -380, .5f, Pose.Wave).Feels(Feeling.Surprised).Looks(8, -8),
                Friend("mouse", 560, Pose.Cheer, .6f, -300).Looks(-8, -8),
                Near("small cloud", -420, 60, 520),
                flight,
                Near("cloud", 640, 90, 640)))).Ends("pip", "Wow! We can fly! Hold on, Fox!");
    }
}
