/*
 * Asks questions that are answered by finding the right thing in a scene. V5 has five, each with a
 * reply, and V8 has ten, with a counter and a party at the end. Each question gives the name of
 * its answer, and the scene has to offer that name, through Spot, Game, Somebody or Boards. In a
 * Spot the look comes first, and after it what is to be seen once it is found. When somebody
 * outside the Spot has to change as well, Instead points at that very node, so V8 makes such
 * friends before the questions.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The games are as large as the friends, and each of them goes on when it is found.
public sealed partial class C5_L18
{
    /// <summary>
    /// The place to touch is a square as large as the picture. Its middle is .46 of the size above
    /// Foot, so large and small games stand on the same ground. A wrong answer is given without
    /// plays.
    /// </summary>
    static Node Game(string name, Sprite look, float x, float size, params IEnumerable<IPiece?> plays) => Spot(name, look, x, Foot + size * .46f, size, plays);

    /// <summary>
    /// The place to touch is 400 by 600 around -120, whatever the size of the friend, so it reaches
    /// from -420 up to 180. With nothing in does, the friend shrugs when touched, and that is how
    /// the wrong answers in V5 and V8 are made.
    /// </summary>
    static Node Somebody(string who, float x, float size, params IEnumerable<IPiece?> does) => Spot(who, x, -120, 400, 600, Friend(who, x, Pose.Stand, size, Foot), does.Any() ? does : [Friend(who, x, Pose.Shrug, size, Foot)]);

    /// <summary>
    /// The last text of each question is the reply to the right answer. It tells what the plays
    /// show, so the two have to be changed together.
    /// </summary>
    public Node V5()
    {
        Node steps = Friend("panda", -640, Pose.Stand, 1.1f, Foot);
        // The plays begin with the look once more, at the same place and size, so that the thing
        // seems to go on from where it was. The first dice goes up from .1 to .4, comes down from
        // .4 to .7, and its turn takes just as long: .1 + .6 = .7. On the last page the horse
        // comes down at 20 over the board at .6 and leaves at once for 560.
        return AskOnPages(Place.LivingRoom, "mei",
            new("It has six sides and lots of dots.", "dice", Rainy(1.3f, 0, 40, Friend("mei", -330, Pose.Think, .95f, -380), Game("cup", "🏆", -620, 400), Game("card", "playing card", 640, 420),
                Spot("dice", 0, -200, 420, 420, Pic("🎲", 0, -200, 430), Pic("🎲", 0, -200, 430).Moves(0, 200, .1f, .3f).Turns(-360, .1f, .6f).Moves(0, -200, .4f, .3f),
                    Friend("mouse", 330, Pose.Jump, .9f, -380).Comes(.5f).Feels(Feeling.Surprised))), "Yes! A dice. It's a one!"),
            new("There are red hearts on them.", "cards", At(Place.Library, 1.3f, 0, 40, Friend("mouse", 340, Pose.PointUp, 1, -380), Game("chess", "chessboard", -600, 430), Game("dice", "🎲", 640, 360),
                Game("cards", "playing cards", 20, 460, Pic("ten hearts", 20, -40, 900).Floating().Grows(.3f, 0, .02f).Grows(1, .1f, .4f))), "Yes! They are cards."),
            new("Who is first? She wins!", "snail", At(Place.Meadow, 1.2f, 0, 20, Finish(560), Somebody("rabbit", -620, 1.05f), Somebody("bear", -90, 1.05f),
                Spot("snail", 560, -200, 460, 460, Friend("snail", 560, Pose.Stand, 1.15f, Foot), Friend("snail", 560, Pose.Cheer, 1.15f, Foot).Feels(Feeling.Proud), Cup(800, 280).Comes(.3f))), "Snail wins! She began yesterday."),
            new("Who is last? He loses.", "panda", At(Place.Hills, 1.2f, 0, 20, Finish(560), Somebody("fox", 560, 1.05f), Somebody("mouse", 60, 1.1f),
                Spot("panda", -640, -120, 400, 600, steps, Friend("panda", -640, Pose.Laugh, 1.1f, Foot), Pic("🍦", -380, -290, 220).Comes(.3f))), "Panda loses, but he has an ice cream."),
            new("Kings and queens live on this board.", "chess", At(Place.Castle, 1.3f, 0, 40, Game("cards", "playing cards", -620, 400), Game("dice", "🎲", 640, 360),
                Game("chess", "chessboard", 20, 520, Pic("chessboard", 20, -171, 520), Friend("🐎", -700, Pose.Jump, .7f, -100).Moves(20, 130, .1f, .5f).Moves(560, -330, .6f, .5f).Meant())), "Yes! That's chess. Look, the horse can jump."));
    }

    /// <summary>
    /// These questions have no reply text, unlike those in V5, so the plays alone have to show that
    /// the answer was right.
    /// </summary>
    public Node V8()
    {
        // Each of these stands in one scene and is named there by an Instead. It has to be the
        // same object in both places: a second Friend with the same values would be another node,
        // and the first would stay beside the new one. Bear and Mouse have two variables each
        // because they are on two pages.
        Node bear = Friend("bear", -620, Pose.Stand, 1.15f, Foot), hot = Friend("bear", -640, Pose.Shrug, 1.15f, Foot).Feels(Feeling.Tired),
            rabbit = Friend("rabbit", -200, Pose.Run, 1.2f, Foot).Feels(Feeling.Happy), panda = Friend("panda", -420, Pose.Run, 1.2f, Foot).Feels(Feeling.Worried),
                small = Friend("mouse", -660, Pose.Think, 1.15f, Foot), cook = Friend("mouse", -640, Pose.Shrug, 1.2f, Foot).Feels(Feeling.Shy);
        // Win and lose are nothing that stands about in a scene, so Boards offers three words
        // there, and the answer has to be one of them. On the page with the six, Mouse's steps
        // follow each other without a gap: they start at .1, .4, .7 and 1 and take .3 each, so she
        // is on the six at 1.3.
        var quiz = AskOnPages(Place.Party, "pip",
            new("It's your turn. Roll it!", "dice", At(Place.Playground, 1.3f, 0, 40, bear, Game("cards", "playing cards", -130, 350), Game("cup", "🏆", 300, 340),
                Spot("dice", 740, -220, 380, 380, Pic("🎲", 740, -220, 390), Pic("🎲", 740, -220, 390).Moves(-330, -220, .1f, 1).Turns(360, .1f, 1),
                    new Instead { of = bear }, Friend("bear", -620, Pose.Jump, 1.1f, -360).Feels(Feeling.Surprised)))),
            new("I'm first, and everybody claps. I …", "win", At(Place.Meadow, 1.2f, 0, 20, [Finish(-200), rabbit, .. Boards("win", ["lose", "win", "dice"],
                new Instead { of = rabbit }, Friend("rabbit", -200, Pose.Cheer, 1.15f, Foot).Feels(Feeling.Proud), Cup(-620, 430).Comes(.1f))])),
            new("The horse jumps, and the queen runs.", "chess", At(Place.Castle, 1.3f, 0, 40, Game("dice", "🎲", -620, 350), Game("cards", "playing cards", 640, 380),
                Game("chess", "chessboard", 20, 520, Pic("chessboard", 20, -171, 520),
                    Pic("🐴", -280, 0, 260).Floating().Moves(20, 330, .1f, .4f).Moves(330, 60, .5f, .4f), Friend("👸", 1100, Pose.Run, .8f, Foot).Moves(400, Foot, .4f, 1)))),
            new("Whose paw is small and very quick?", "mouse", Rainy(1.4f, 0, 40, Dice("one", 330, -250, 300), Somebody("bear", -560, 1.1f), Somebody("panda", 760, 1.05f),
                Spot("mouse", -60, -180, 380, 480, Friend("mouse", -60, Pose.Stand, 1.1f, Foot), Friend("mouse", 40, Pose.Push, 1.1f, Foot).FacingRight().AtIt(), Dice("six", 330, -250, 300).Turns(-360, .1f, .4f)))),
            new("Mouse makes tea. What does she need?", "teapot", At(Place.Kitchen, 1.3f, 0, 40, cook, Game("dice", "🎲", -170, 330), Game("chess", "chessboard", 760, 360),
                Game("teapot", "🫖", 300, 400, new Instead { of = cook }, Friend("mouse", -640, Pose.Hold, 1.2f, Foot, "🫖").Feels(Feeling.Happy),
                    Cup(300, 380), Stroke("M 0 60 C -40 20 40 -20 0 -60 S 20 -120 0 -130", 16, "#FFFFFFC0").At(300, 50).Bobs(0, 40, .2f, 1))).Bare(Furnishing.Counter)),
            new("Everybody is faster than me. I …", "lose", At(Place.Hills, 1.3f, 0, 20, [panda, Friend("snail", 130, Pose.Stand, .9f, Foot).FacingRight(), .. Boards("lose", ["chess", "lose", "win"],
                new Instead { of = panda }, Friend("panda", -420, Pose.Laugh, 1.2f, Foot), Pic("❤️", -160, 260, 190).Comes(.3f))])),
            new("Six steps, please! Where is the six?", "six", At(Place.Park, 1.2f, 0, 20, small,
                Spot("one", -230, -230, 330, 330, Dice("one", -230, -230, 320)), Spot("three", 710, -230, 330, 330, Dice("three", 710, -230, 320)),
                Spot("six", 240, -230, 330, 330, Dice("six", 240, -230, 320), Dice("six", 240, -230, 320).Wobbles(10, .1f), new Instead { of = small },
                    Friend("mouse", -660, Pose.Jump, 1.1f, -380).Moves(-430, -60, .1f, .3f).Moves(-230, -60, .4f, .3f).Moves(0, 60, .7f, .3f).Moves(240, -60, 1, .3f).Meant()))),
            new("It's hot! Hold them like a fan.", "cards", At(Place.Beach, 1.3f, 0, 40, hot, Pic("🌞", -330, 340, 240), Game("chess", "chessboard", -130, 350), Game("dice", "🎲", 740, 330),
                Game("cards", "playing cards", 310, 400, new Instead { of = hot }, Friend("bear", -640, Pose.Hold, 1.15f, Foot, "playing cards").Feels(Feeling.Content), Pic("💨", -340, -40, 260).Mirrored().Comes(.2f)))),
            new("The dice is under it. Where?", "sofa", Rainy(1.3f, 0, 40, Pic("🪴", -640, -200, 460), Spot("plant", -640, -180, 400, 460, Pic("🪴", -640, -200, 460)), Game("drum", "🥁", 760, 330),
                Spot("sofa", 90, -190, 760, 460, AsOne(Furniture("sofa", 90, -220, 1.6f), Pic("🎲", 330, -400, 110).Floating()),
                    Pic("🎲", 90, -310, 260).Wobbles(10, .5f), Friend("mouse", -160, Pose.Sleep, .8f, -390),
                    Friend("bear", 420, Pose.Cheer, .9f, -430).Feels(Feeling.Effort), Furniture("sofa", 90, -220, 1.6f).Moves(420, 0, .1f, .5f))).Bare()),
            new("Who has won all the gold cups?", "mouse", At(Place.Party, 1.3f, 0, 40, Somebody("fox", -600, 1.1f), Somebody("owl", 680, 1.15f),
                Spot("mouse", 40, -60, 560, 680, AsOne(Cup(-110, 300), Cup(190, 300), Cup(40, 300, -160), Friend("mouse", 40, Pose.Stand, .8f, 110).Meant()),
                    AsOne(Cup(-230, 300), Cup(310, 300)), Friend("mouse", 40, Pose.Hold, 1.2f, Foot, "🏆").Feels(Feeling.Proud), Pic("✨", 40, 360, 230).Floating().Comes(.3f)))));
        // The quiz is made first and then wrapped, with the party as its closing scene. Ends is
        // called on the whole, so Mouse's words belong to the end and not to the last question.
        return WithCounter(quiz, At(Place.Party, 1.2f, 0, 20,
                Friend("fox", -720, Pose.Hold, 1, Foot, "🏆"), Friend("panda", -370, Pose.Hold, 1, Foot, "🏆"),
                Friend("mouse", 0, Pose.Hold, 1.25f, Foot, "🫖").Feels(Feeling.Laughs), Friend("bear", 370, Pose.Hold, 1, Foot, "🏆"), Friend("rabbit", 720, Pose.Hold, 1, Foot, "🏆")))
            .Ends("mouse", "Tea for everybody! And a cup for everybody.");
    }
}
