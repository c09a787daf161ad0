/*
 * Builds a counting game in the night sky, where each question asks for one kind of light and a
 * tapped light wakes up. V7 makes everything from one table of lights: its order is the order of
 * the questions, and its places become cards and nodes in two lists that run side by side. The
 * result goes to a C4_L19_V7, which is given the counting words and the right numbers.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Stars and planets sleep until they are counted.
public sealed partial class C4_L19
{
    public Node V7()
    {
        (string Name, Sprite Asleep, Sprite Awake, float Size, (float X, float Y)[] Places)[] lights =
        [
            ("tiny star", SleepingStar, Star, 130, [(-520, 330), (-170, 110), (200, 400), (560, 60), (880, 290)]),
            ("big star", SleepingStar, Star, 330, [(-330, 250), (390, 230), (740, -90)]),
            ("tiny planet", SleepingPlanet, Planet, 150, [(-90, 430), (650, 420), (-240, -180), (330, -60)]), ("big planet", SleepingPlanet, Planet, 400, [(30, 220), (60, -130)]),
        ];
        const string line = "Look at the sky! Let's count.";
        // The answers 5, 3, 4 and 2 must equal the number of places of each light above, in the
        // same order, and there must be a counting word up to the largest of them.
        var part = new C4_L19_V7
        {
            initStr = line,
            initClip = Spoken(line),
            countStrs = ["One!", "Two!", "Three!", "Four!", "Five!"],
            countClips = Spoken(["One!", "Two!", "Three!", "Four!", "Five!"]),
            answerCount = [5, 3, 4, 2],
            problems =
            [
                Ask("How many tiny stars are there? Tap them all!", "tiny star"),
                Ask("And how many big stars are there?", "big star"),
                Ask("How many tiny planets can you see?", "tiny planet"),
                Ask("Now tap the big planets!", "big planet"),
            ],
        };
        part.cards = [.. lights.SelectMany(l => l.Places.Select(_ => new Card { _identifier = l.Name }))];
        // Each node has the index of its card, 14 in all.
        part.cardTransList = [.. lights.SelectMany((l, question) => l.Places.Select(at =>
        {
            // Tiny lights get a larger area to tap: 130 * .75 is only 97.5, so 150 is used, while
            // a big planet gets 300.
            var size = Math.Max(150, l.Size * .75f);
            // Kept in a variable because both awake forms below name this very node as the one
            // they replace.
            var asleep = Pic(l.Asleep, 0, 0, l.Size);
            // Who was counted stays awake.
            return Group(l.Name,
                at.X, at.Y, size, size, new Shape { Color = Color.Clear },
                asleep,
                Later("right", AsOne(new Instead { of = asleep }, Pic("soft light", 0, 0, l.Size * 1.5f), Pic(l.Awake, 0, 0, l.Size).Grows(1.15f, 0, .2f))),
                ComesWithAnswer.Of(question, new Instead { of = asleep }, Pic("soft light", 0, 0, l.Size * 1.5f), Pic(l.Awake, 0, 0, l.Size)),
                WrongSign(size * .6f));
        }))];
        // Sorting makes a new sequence, so cardTransList itself keeps the order of the cards.
        return Scene(part,
            View(new(Place.Night), 1.6f, 0, -270,
                Friend("owl", -720, Pose.UseATelescope, 1.3f, -500).FacingRight(),
                Friend("mouse", -480, Pose.PointUp, .6f, -460).FacingRight()),
            // Fingers reach the tiny ones between the big ones.
            AsOne(part.cardTransList.OrderByDescending(light => light.Width)));
    }
}
