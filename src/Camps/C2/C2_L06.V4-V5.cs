/*
 * Practises the letters q to v, first in a song and then by tracing. V4 stages the song, has each
 * letter acted out in two pictures, and last hangs the letter buttons up high, since they can be
 * placed only when the stage exists. V5 builds the tracing and gives each letter a pair of scenes.
 * In both, things belong together by their order alone, so a list must not be sorted or cut on its
 * own.
 */
namespace Kestova.Camps;

// Letters hang above a roof in the night, and each of them brings somebody.
public sealed partial class C2_L06
{
    public Node V4()
    {
        // Keeps the queen's emoji in one place, and puts size and y last so that they can be left
        // out.
        static Node Queen(float x, Pose pose, float size = 1.1f, float y = -470) => Friend("👸🏻", x, pose, size, y);
        var song = new C2_L06_V4();
        // The six words follow the song's alphabet, q first and v last. The picture laid beneath
        // is a roof by night: three rows of fifteen tiles, where row 1 is shifted by 71, half of
        // the 142 between tiles, and lies 74 lower than row 0. Reverse puts the lowest row first,
        // so that each higher row overlaps the one below it, as real tiles do.
        var scene = song.Stage("hopscotch", new(Place.Street, Mood.Night), "rabbit",
        [
            Friend("rabbit", -620, Pose.Cheer, .58f),
            Friend("jun", -210, Pose.Cheer, .62f),
            Friend("mei", 210, Pose.Cheer, .62f),
            Vet(620, Pose.Cheer, .54f),
        ],
        -28,
        ["Sing with me and the vet!", "Good night, all my pets!"],
        ("👸🏻", "q, q, queen."), (Rabbit, "r, r, rabbit."), (TheSnake, "s, s, snake."), (Turtle, "t, t, turtle."), ("☂️", "u, u, umbrella."), (TheVet, "v, v, vet.")).Lying(AsOne(
        [
            Landscape(new(Place.Street, Mood.Night), 1.5f, 200, -60),
            Pic("🌕", 0, 120, 700),
            .. SideBySide(2, 830).Select(x => AsOne(Box(x, -250, 130, 260, 14, "#C9695A", "#8E3F45"), Box(x, -120, 170, 40, 12, "#E88A74"), Near("small cloud", x + 30, 0, 190))),
            .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(15, 142).Select(x => Oval(x + row % 2 * 71, -370 - row * 74, 152, 170, row % 2 == 0 ? "#E07A68" : "#CF6358", "#9E4048"))).Reverse(),
        ]));
        // One pair for each letter, again from q to v. The first picture shows the word plainly
        // and the second plays with it: the umbrella keeps off the rain, and then floats upside
        // down as a boat.
        song.ActedOut(scene,
            (Large(Place.Castle, Mood.Day, Queen(-60, Pose.Wave, .9f), Friend("rabbit", 420, Pose.Bow, .8f, -440)),
                // Now she is one.
                Large(Place.Castle, Mood.Evening, Friend("rabbit", 280, Pose.Cheer, .8f, -470, wears: "king's crown").Feels(Feeling.Proud), Queen(-400, Pose.Bow, .9f).FacingRight())),
            (Large(Place.Garden, Mood.Day, Friend("rabbit", 0, Pose.Jump, 1, -470).Feels(Feeling.Laughs), Pic("🥕", 430, -300, 330)),
                Large(Place.Garden, Mood.Evening, Pic("🥕", 60, -210, 620).Turned(-45).Floating(), Friend("rabbit", 0, Pose.Sit, .55f, -160).Feels(Feeling.Happy).Floating())),
            (Large(Place.Park, Mood.Day, Friend(TheSnake, 0, Pose.Cheer, 1.6f, -470)),
                // A swing for everybody.
                Large(Place.Park, Mood.Evening, Friend(TheSnake, 0, Pose.Stand, 1.7f, -470), Friend("mouse", 330, Pose.Cheer, .6f, -330), Friend("mouse", 120, Pose.Dance, .5f, -360))),
            (Large(Place.Beach, Mood.Day, Friend(Turtle, 0, Pose.Stand, 1.6f, -470)),
                Large(Place.Bedroom, Mood.Night, Pic("👟", 0, -230, 720), Friend(Turtle, 60, Pose.Sleep, .9f, -160).Floating(), Pic("💤", 400, 60, 180))),
            (Large(Place.Street, Mood.Rain, Pic("☂️", 0, -20, 560).Floating(), Vet(0, Pose.Hold, .8f, -470)),
                // It is a boat, too.
                Large(Place.River, Mood.Rain, Flat("water", 0, -350, 2000, 520, "#6C94D8"), Friend(Turtle, 0, Pose.Cheer, .8f, -170).Floating(), Pic("☂️", 0, -170, 620).Turned(180), Near("swell", 0, -430, 900))),
            (Large(Place.Hospital, Mood.Day, Vet(-230, Pose.Listen, .95f, -470).FacingRight(), Friend("bear", 260, Pose.Mouth, .95f, -470)),
                // Today she is the patient.
                Large(Place.Hospital, Mood.Evening, Vet(0, Pose.Sit, .85f, -430).Feels(Feeling.Shy), Friend("rabbit", -460, Pose.Listen, .85f, -450).FacingRight(), Friend(Turtle, 480, Pose.Stand, .9f, -450))));
        // They hang so high that everybody has room below them.
        foreach (var (i, x) in SideBySide(6, 212).Index()) (song.a_btns[i].Node.Scale, song.a_btns[i].Node.Position) = (new(.62f), new(x + 110, i % 2 == 0 ? 410 : 394));
        return scene;

        // Enlarges the actors but keeps them on the ground: feet at y -470 land at -470 × 1.12 +
        // 56, which is about -470 again. Change the factor and the 56 has to change with it.
        static Node Large(Place place, Mood hour, params IEnumerable<IPiece?> with) => Close(place, hour, AsOne(with).Sized(1.12f).At(0, 56));
    }

    public Node V5()
    {
        // For words that bring their own picture. Snake and turtle go through Taught, which is
        // given only the word and the line.
        static Word Told(string word, Sprite picture, string line) => new(word, picture, line, "");
        // The reward is moved after this call, because Tracing is what makes it.
        var tracing = Tracing(
            ("q", Told("queen", Doing("👸🏻", Pose.Wave), "q, q, queen!")), ("r", Told("rabbit", Doing("rabbit", Pose.Wave), "r, r, rabbit!")), ("s", Taught("snake", "s, s, snake!")),
            ("t", Taught("turtle", "t, t, turtle!")), ("u", Told("umbrella", "☂️", "u, u, umbrella!")), ("v", Told("vet", Doing(TheVet, Pose.Wave), "v, v, vet!")));
        // It comes down to whoever has waited for it.
        (tracing.Get<TracePart>()!.reward!.Position, tracing.Get<TracePart>()!.reward!.Zoom) = (new(480, -95), 1.3f);
        // One pair of scenes for each letter, in the order above: the castle for q, the hospital
        // with the bear for v. In the second scene the one who waits has gone from x 660 to 860
        // and shrunk from 1.05 to .78, which leaves room for the reward at 480.
        return tracing.In(
            Beside(Place.Castle, Mood.Day, "🐸", Pose.Stand, Pose.Clap),
            Beside(Place.Garden, Mood.Day, "🐁", Pose.Stand, Pose.Cheer),
            Beside(Place.Hospital, Mood.Day, TheVet, Pose.Beckon, Pose.Mouth),
            Beside(Place.Beach, Mood.Evening, "snail", Pose.Stand, Pose.Laugh),
            Beside(Place.Street, Mood.Rain, "mouse", Pose.Shoulders, Pose.Cheer),
            Beside(Place.Hospital, Mood.Evening, "bear", Pose.Cry, Pose.Clap));
    }

    /// <summary>Somebody waits for what the letter stands for, and then makes room for it.</summary>
    static (Node, Node) Beside(Place place, Mood hour, string who, Pose before, Pose then) =>
        (View(place, hour, 1.4f, 200, 60, Friend(who, 660, before, 1.05f, -400)), View(place, hour, 1.4f, 200, 60, Friend(who, 860, then, .78f, -390)));
}
