/*
 * Makes the closing quiz, ten questions with four things to tap in each, and the party page after
 * it. Meets builds a question: it puts the answer among the three others, sets them on rocks and
 * corals, and gives the answer alone a scene for when it is found. V8 passes the questions to
 * AskOnPages together with a C5_L08_V8, which handles wrong taps by marking them, waiting half a
 * second and asking again if the round is still the same.
 */
namespace Kestova.Camps;

// Octopus meets everybody once more, and has a hand for each of them.
public sealed partial class C5_L08
{
    /// <summary>Four of them, from close by. Who is found shakes hands with Octopus.</summary>
    static QuestionPage Meets(string line, string who, string others, Place place, int at, Func<float, IEnumerable<IPiece?>> found)
    {
        // The others are parted by a comma and one space, exactly as written in V8. They must not
        // contain the answer, or two spots would count as right.
        List<string> names = [.. others.Split(", ")];
        // With three others, at may run from 0 to 3. It also steers the camera below: 0 gives a
        // zoom of 1.3 and -200 across, 2 gives 1.5 and 200.
        names.Insert(at, who);
        // Taken once for each question, so that things and rocks reckon with the same number in
        // High.
        var turn = NextQuestion();
        // Names without an entry of their own, such as squid or octopus, need a sprite called "…
        // faces us".
        static Sprite Look(string name) => name switch { "shark" => "shark swims", "seal" => "seal swims", "dolphin" => "dolphin leaps", "jar" => "wide jar", "crab" => "crab", "box" => "📦", "shell" => "🐚", "bucket" => "🪣", _ => $"{name} faces us" };
        // The rocks are put before the spots so that they lie behind. A cave stands where (turn +
        // i) % 3 is 0, which is also where High is lowest, at -60.
        return new(line, who, View(place, 1.3f + at * .1f, at * 200 - 200, 0, names.Select((name, i) =>
        {
            // Four columns, 470 apart round the middle: -705, -235, 235 and 705.
            var x = i * 470 - 705;
            var high = High(i);
            // The scene gets x but not the height, so it is written as if the animal stood at 0,
            // and At lifts it by high.
            return Spot(name, x, 30 + high, 450, 500, Pic(Look(name), x, 30 + high, 500).Floating(), name == who ? [AsOne(found(x)).At(0, high)] : []);
        }).Prepend<IPiece>(AsOne(SideBySide(4, 470).Select((x, i) => Pic((turn + i) % 3 == 0 ? "scenery/sea cave" : "scenery/coral garden", x, High(i) - 330, 470).Floating())))));

        // Everybody has a rock or a coral, high or low.
        float High(int i) => (turn + i) % 3 * 50 - 60;
    }

    static Node Hand(float x) => Shakes(Octopus.Swims(x, -230, .5f).Looking("glad"), 8, .4f).Appears(.1f);

    public Node V8()
    {
        var part = new C5_L08_V8();
        // Arguments are evaluated from left to right, so the questions draw their numbers from
        // NextQuestion in the order written here.
        var quiz = AskOnPages(part, Place.Kelp, "jun",
            Meets("Somebody with eight arms is hiding in a jar. Open it!", "jar", "bucket, box, shell", Place.Kelp, 1,
                x => [Pic("wide jar", x, -40, 540).Moves(x + 230, -330, .1f, .5f).Turns(-75, .1f, .5f).Grows(.5f, .1f, .5f), Octopus.Swims(x, 20, .95f, .3f, .4f, .5f, .6f, .7f, .8f, .9f, 1).Looking("glad")]),
            Meets("Smile, please! Who has lots of big teeth?", "shark", "jellyfish, shrimp, seal", Place.Wreck, 0, x => [Pic("shark laughs", x + 60, 20, 760), Pic("✨", x + 260, 200, 230).Comes(.3f)]),
            Meets("Don't touch! Whose arms can sting?", "jellyfish", "squid, dolphin, crab", Place.UnderSea, 2, x => [Pic("jellyfish dances", x, 0, 600), Umbrella(x - 290, 130, 420).Appears(.2f)]),
            Meets("Who likes to sleep on the ice?", "seal", "shark, crab, shrimp", Place.OpenSea, 1, x => [.. AboveTheSea(140, Place.Snow), Pic("ice floe", x, 90, 680), Pic("seal sleeps", x, 200, 480), Pic("nightcap", x - 180, 315, 230).Appears(.2f), Pic("💤", x + 190, 360, 230).Comes(.4f)]),
            Meets("Whose head looks like an arrow?", "squid", "crab, jellyfish, shrimp", Place.DeepSea, 0, x => [Pic("🎯", x + 330, 330, 330), Pic("squid swims", x - 130, -130, 560).Mirrored().Moves(x + 30, 30, .1f, .4f), Pic("✨", x + 230, 230, 230).Comes(.5f)]),
            Meets("It's small and red, and it hides in the sand.", "shrimp", "seal, dolphin, jellyfish", Place.UnderSea, 2, x => [Pic("shrimp laughs", x, 0, 620).Moves(x, -360, .1f, .4f).Moves(x, -20, .9f, .4f), Oval(x, -460, 900, 520, "#FBF1DC", "#E6D3AE")]),
            Meets("Who can jump out of the sea?", "dolphin", "squid, crab, shrimp", Place.OpenSea, 1, x => [.. AboveTheSea(140), Leaps("dolphin leaps", x, 130, 560), Pic("💦", x - 330, 60, 300).Comes(.2f)]),
            Meets("It's soft and pink, and it has no legs.", "jellyfish", "shark, seal, crab", Place.Kelp, 0, x => [Pic("jellyfish laughs", x, -40, 700), Pic("🐢", x, 250, 400).Bobs(0, 60, .1f, .4f), Pic("💤", x + 250, 370, 230).Comes(.4f)]),
            Meets("Who has ten arms?", "squid", "jellyfish, octopus, shark", Place.Wreck, 2, x => [Pic("ink", x + 130, 100, 560).Comes(.2f), Pic("squid swims", x, -20, 620).Moves(x - 130, 40, .1f, .6f)]),
            Meets("It's bright blue, and it loves to say hello.", "dolphin", "jellyfish, shark, seal", Place.OpenSea, 1, x => [Pic("dolphin laughs", x + 130, 0, 620), Hand(x - 260)]));
        // The sign is added to the quiz, so the quiz must exist first. While wrongSign is null,
        // ClickWrongItem leaves out the mark.
        part.wrongSign = quiz.Add(WrongSign(200));
        // Hat and bow follow Octopus in the list, so that they lie on top of him.
        return WithCounter(quiz, Page(Place.Kelp,
            [
                .. AboveTheSea(300),
                new Confetti(),
                Rocks(Pic("shark laughs", -690, 170, 500), 0, 9),
                Leaps("dolphin leaps", 560, 230, 420),
                Dances("jellyfish dances", -390, 330, 360, .6f),
                Dances("squid laughs", 770, -150, 400, .2f),
                Dances("seal dances", -700, -270, 380, .5f),
                Dances("shrimp dances", 470, -200, 370, .1f),
                Octopus.Swims(0, -30, 1.15f, .2f, .4f, .6f, .8f, 1, 1.2f, 1.4f, 1.6f),
                Pic("🎩", 0, 280, 230),
                Pic("🎀", 0, -135, 165),
            ]))
            .Ends("jun", "Eight arms! Now I can hug you all!");
    }
}
