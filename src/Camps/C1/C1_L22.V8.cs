/*
 * Asks ten riddles, each with three spots in one picture, and ends with everybody asleep in socks.
 * V8 hands AskOnPages a question, the name of the right spot and a view for each riddle. Somebody
 * and OnTheLine make the spots for friends, Kit.Thing those for things. Afterwards V8 sets the
 * voice, wraps the quiz with a counter and adds the closing words.
 */
using static Kestova.Camps.AnswersInPictures;

namespace Kestova.Camps;

// Wherever something is found, Pig is there with his sock.
public sealed partial class C1_L22
{
    /// <summary>
    /// What is passed in does replaces the laugh altogether, so a caller must draw the friend
    /// again, as the riddle with the sweeping robot does. Pictures in a spot are placed in the view
    /// and not from the spot, which is why the friend stands at x and not at 0.
    /// </summary>
    static Node Somebody(string name, string who, float x, params IEnumerable<IPiece?> does) =>
        Spot(name, x, -130, 380, 560, Friend(who, x, Pose.Stand, Tall(who), Feet).Feels(Feeling.Happy), does.Any() ? does : [Friend(who, x, Pose.Laugh, Tall(who), Feet)]);

    // Her crown is high.
    static float Tall(string who) => who == queen ? 1 : 1.2f;

    /// <summary>
    /// The same rule holds here. Pig's spot is given an empty sock at the same x and Pig jumping,
    /// so he seems to have sprung out; with nothing given he would laugh in his sock.
    /// </summary>
    static Node OnTheLine(string name, string who, float x, params IEnumerable<IPiece?> does) =>
        Spot(name, x, 0, 480, 700, InASock(who, x, -330, .6f, feels: Feeling.Happy), does.Any() ? does : [InASock(who, x, -330, .6f, feels: Feeling.Laughs)]);

    static Node Pigs(float x, Pose pose, float size = 1.1f, float y = Feet, Sprite? holds = null) => Friend(pig, x, pose, size, y, holds).Feels(Feeling.Happy);

    public Node V8()
    {
        // Kept in a variable because the sock riddle needs the same node twice: in its view, and
        // in Instead, which names him as the one to be replaced. Another pig made alike would not
        // be the one on the page.
        var cold = Friend(pig, -600, Pose.Shoulders, 1.2f, Feet).Feels(Feeling.Sad).Trembles();
        // The second text of a riddle must match the name of a spot in its view, letter for
        // letter, as "TV" does. In each view only that spot is given pictures of its own; the
        // other two are left with their default.
        var quiz = AskOnPages(Place.Castle, "grandma",
            // Everybody looks out of a sock on the line.
            new("P, p! He's pink, and he says oink.", "pig", View(Place.Garden, 1.4f, 0, 40,
                Cord(Color.White, 12, new(-960, 90), new(-600, 50), new(0, 40), new(600, 50), new(960, 90)),
                OnTheLine("queen", queen, -560),
                OnTheLine("pig", pig, 40, Pic(sock, 40, -99, 480).Floating(), Pigs(20, Pose.Jump, 1.1f, -390)),
                OnTheLine("robot", "robot", 640))),
            new("P, p! I write with it.", "pen", InTheHall(Mood.Day, 1.3f, -200, 60,
                Friend(queen, 640, Pose.Ask, 1.1f, -430),
                Kit.Thing("star", "⭐", -700, 400),
                Kit.Thing("pen", "🖊️", -280, 470, Panel("paper", -300, -20, 540, 640, Color.White, Pic(pig, 0, -40, 400), Pic("👑", 0, 190, 210)), Pic("🖊️", -60, -185, 330).Wobbles(12, .2f).Wobbles(12, .9f)),
                Kit.Thing("sock", sock, 160, 430))),
            new("Q, q! I have a crown. Who am I?", "queen", View(Place.Park, 1.6f, 0, 60,
                Somebody("queen", queen, 20, Friend(queen, -60, Pose.Ears, 1, Feet).Feels(Feeling.Surprised), Pic(sock, -75, 240, 270).Turned(180), Friend(pig, 380, Pose.Laugh, 1.1f, Feet, wears: "king's crown")),
                Somebody("robot", "robot", -620), Somebody("mei", "mei", 720))),
            new("R, r! Beep! He tidies up.", "robot", View(Place.Garden, Mood.Evening, 1.5f, 200, 40,
                Somebody("queen", queen, 680),
                Kit.Thing("train", Train, 130, 500),
                Somebody("robot", "robot", -520, Friend("robot", -520, Pose.Sweep, 1.3f, Feet).Feels(Feeling.Happy), Friend(pig, -300, Pose.SitOnTheGround, .75f, Feet).Feels(Feeling.Surprised).Moves(-180, Feet, .1f, .7f)))),
            new("R, r! It sings: la, la, la!", "radio", View(Place.Beach, Mood.Evening, 1.4f, 0, 40,
                Kit.Thing("pen", "🖊️", 700, 400),
                Kit.Thing("radio", "📻", -460, 600, Pic("📻", -460, -140, 600).Wobbles(6, .1f).Wobbles(6, .8f), Pigs(-460, Pose.Dance, .9f, -10), Pic("🎵", -60, 230, 220).Comes(.3f), Pic("🎶", 220, 60, 260).Comes(.6f)),
                Kit.Thing("star", "⭐", 230, 420))),
            // He puts on more than his foot.
            new("S, s! Put it on your foot.", "sock", View(Place.Snow, Mood.Snow, 1.4f, 0, 40,
                cold,
                Kit.Thing("cap", "🧢", -60, 400),
                Kit.Thing("sock", sock, 350, 500, new Instead { of = cold }, InASock(pig, -430, Feet, .85f, Pose.Cheer, Feeling.Happy)),
                Kit.Thing("glove", "🧤", 760, 380))),
            new("S, s! I see it at night.", "star", View(Place.Hills, Mood.Evening, 1.3f, 0, 40,
                Kit.Thing("star", "⭐", 60, 440, Pic("soft light", 60, 130, 1300), Pic("⭐", 60, 210, 480), InASock(pig, 75, -360, .44f).Wobbles(6, .3f).Wobbles(6, 1.2f), Pic("💤", 330, 110, 170)),
                Kit.Thing("train", Train, -620, 500), Kit.Thing("radio", "📻", 660, 460))),
            new("T, t! It goes choo, choo!", "train", View(Place.Mountains, 1.4f, 0, 40,
                Kit.Thing("teddy", "🧸", -130, 420),
                Kit.Thing("train", Train, 560, 660, AsOne(Pic(Train, 560, -103, 660), Pic(pig, 700, 30, 168), Pic("☁️", 400, 300, 200).Comes(.3f), Pic("☁️", 560, 380, 260).Comes(.7f)).Moves(-160, 0, .2f, 1)),
                Somebody("queen", queen, -640))),
            // It is his turn to sleep there.
            new("T, t! He's brown and soft.", "teddy", View(Place.Bedroom, Mood.Evening, 1.5f, -100, 40,
                Somebody("robot", "robot", -680),
                Kit.Thing("teddy", "🧸", -120, 560, Pic(inTheSock, -120, -90, 740), Pic("🧸", -165, 210, 400), Pic(openSock, -120, -90, 740), Pigs(330, Pose.Hush, 1.15f)),
                Kit.Thing("pen", "🖊️", 690, 420)).Bare()),
            new("T, t! Let's watch it!", "TV", InTheHall(Mood.Night, 1.3f, 0, 60,
                Kit.Thing("sock", sock, -690, 460),
                Kit.Thing("TV", "📺", 0, 760, Pic("📺", 0, -58, 760), Pic(pig, -46, -80, 270).Wobbles(12, .3f).Wobbles(12, 1), Pic("👑", -46, 60, 150)),
                Kit.Thing("radio", "📻", 700, 420))));
        // The same voice is named again for the questions in the next line, so both must change
        // together.
        quiz.Get<CardQuizPart>()!.voice = "grandma";
        // This relies on each riddle having its text. In the closing picture Zip stops at the
        // shorter list, so a fifth sleeper would be left out unless SideBySide is also asked for
        // five places.
        foreach (var question in quiz.Get<CardQuizPart>()!.problems) question._questionAudio = Spoken(question._questionText!, "grandma");
        // There is a bed for everybody.
        return WithCounter(quiz, InTheHall(Mood.Night, 1.2f, 0, 60,
            new[] { queen, "robot", "mei", pig }.Zip(SideBySide(4, 460), (who, x) => InASock(who, x, -400, .68f))))
            .Ends("mei", "Good night! A sock for everybody!").Speaks(queen, with: "grandma");
    }
}
