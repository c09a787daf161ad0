/*
 * Builds the closing quiz of the lesson: ten questions on pages, a reply scene for each, and a
 * final bow. V8 forms every question with Asked, adds further wrong choices where a page offers
 * too few, and hands the whole quiz to WithCounter. Band and InSeats draw the musicians and the
 * listeners, while Mic, Notes, Busy, Two and Trio are shared with the lesson's other exercises.
 */
using static Kestova.Camps.Choices;

namespace Kestova.Camps;

// The last show, in which everything goes a little wrong. With each right answer somebody more sits and listens.
public sealed partial class C7_L18
{
    /// <summary>
    /// Two steps: first the whole quiz is built, then it is wrapped with the counter and the
    /// closing scene. The returned node is the wrapped one, so anything added to the quiz itself
    /// has to come before that.
    /// </summary>
    public Node V8()
    {
        // With Or counted in, a page offers three or four choices, and one of them bears the
        // answer's name. More than one may fit a single clue, so the line has to settle it: in the
        // last question the mouse hushes too, but the feather points to the owl. In the audience
        // question InSeats gets a jump of 0, so the guests sit, and many = 2 gives only panda and
        // pip, since Zip stops at the shorter list; an empty AsOne fills Two's second place. The
        // reply passes 50, and all four clap and hop.
        var quiz = AskOnPages(Place.Theatre, "bear",
            Asked(Show(1, 0, Friend("owl", -770, Pose.Stand, 1), Standing("trumpet", Trumpet, -400, 430), Standing("drum", Drum, -20, 430), Standing("microphone", Microphone, 360, 430), Standing("violin", "🎻", 740, 430)),
                "It's golden and loud, and Owl is losing her feathers.", "trumpet", "The trumpet! Owl looks like a chicken.",
                Show(1.5f, 0, Friend("rabbit", -480, Pose.Hold, 1.3f, holds: Trumpet).FacingRight(), Friend("🐔", 420, Pose.Shrug, 1.6f),
                    AsOne(Enumerable.Range(0, 5).Select(i => Pic("white feather", 420, 0, 190).Moves(-60 + i * 210, 330 - i % 2 * 150, .1f + i * .1f, 1))))),
            Asked(View(Place.Library, 1.3f, 0, 60, Spot("quiet", -330, Friend("mei", -330, Pose.Hush, 1.35f)), Spot("loud", 420, Friend("bear", 420, Pose.Cheer, 1.25f).Feels(Feeling.Shouts))),
                "Shh! Who is telling me to be quiet?", "quiet", "<by=owl>She's very quiet. Bear, can you hear her?",
                View(Place.Library, 1.6f, 0, 60, Friend("mei", -330, Pose.Hush, 1.5f).FacingRight(), Friend("bear", 520, Pose.Mouth, 1.3f).Feels(Feeling.Shy))).Or(Busy("jun", Pose.Read), Busy("rabbit", Pose.Sing)),
            Asked(Page(Place.Street, Spot("stage", -60, 30, 900, 680, Pic(Stage, -60, 50, 920), []), Friend("fox", -720, Pose.Think, 1), Standing("bed", "🛏️", 680, 460)),
                "It's made of wood, and it has a red curtain.", "stage", "The stage! Stop, it has wheels!",
                View(Place.Hills, 1.4f, 0, 60,
                    AsOne(Pic(Stage, 0, 40, 760), Oval(-210, -300, 180, 180, "#4A4E63", "#2B2350"), Oval(210, -300, 180, 180, "#4A4E63", "#2B2350")).At(-120, 0).Moves(-330, 0, .1f, 2).Turned(4),
                    Friend("fox", 700, Pose.Run, 1.15f).Walks(520, .1f).Feels(Feeling.Worried))).Or("microphone", "🥁"),
            Asked(Stalls(Two("audience", -690, InSeats(0, 0, .98f, 2), AsOne()),
                    Two("band", -230, Friend("mei", -130, Pose.PlayTheViolin, 1), Friend("bear", 130, Pose.PlayTheGuitar, .95f)),
                    Two("dance", 230, Friend("mouse", -130, Pose.Dance, 1.1f), Friend("jun", 130, Pose.Dance, 1)),
                    Two("sing", 690, Friend("owl", -130, Pose.Sing, 1), Friend("zarir", 130, Pose.Sing, 1))),
                "They're sitting in red seats and listening.", "audience", "That's the audience. They like everything!",
                Stalls(InSeats(0, 50, 1.4f), Pic("💐", 0, 400, 230).Turns(200, .1f, 1))),
            Asked(Show(1, 0, Friend("mouse", -780, Pose.Shrug, 1.1f), Spot("microphone", -400, -120, 340, 500, Mic(-400, 1.35f), []), Spot("drum", 0, Friend("panda", 0, Pose.Drum, .9f)), Standing("violin", "🎻", 400, 360), Standing("trumpet", Trumpet, 760, 360)),
                "Sing into it, and everybody can hear you.", "microphone", "The microphone. Sorry, Panda!",
                Show(1.6f, 0, Friend("mouse", -330, Pose.Hold, 1.8f, -480, Microphone).Feels(Feeling.Sings), Notes(60, 200, 260), Friend("panda", 600, Pose.Ears, 1.1f).Feels(Feeling.Scared))),
            Asked(View(Place.Meadow, 1.2f, 0, 60, Pic("🐦‍⬛", -320, Ground + 110, 250), Spot("whistle", 0, Whistles("jun", 0, 1.25f)), Spot("eat", 600, Friend("bear", 600, Pose.Eat, 1.1f, holds: "🍦"))),
                "Who can whistle like the blackbird?", "whistle", "Jun can whistle. The bird wants to be his teacher.",
                View(Place.Classroom, 1.3f, 0, 60, Pic("🐦‍⬛", -400, 60, 620).Floating(), Pic("🎵", -40, 330, 190).Comes(.2f), Whistles("jun", 420, 1.35f))).Or(Busy("rabbit", Pose.PlayTheTrumpet)),
            Asked(Show(1.1f, 0, Friend("mouse", -770, Pose.Sing, 1.1f), Standing("drum", Drum, -400, 430), Standing("piano", "🎹", -20, 430), Standing("microphone", Microphone, 360, 430), Standing("trumpet", Trumpet, 740, 430)),
                "It rolls away when Mouse sings.", "drum", "The drum! Catch it, Mouse.",
                View(Place.Street, 1.4f, 0, 60, Pic(Drum, 200, -60, 640).Moves(420, -60, .1f, 1.4f).Turns(-300, .1f, 1.4f), Friend("mouse", -640, Pose.Run, 1.3f).FacingRight().Walks(-330, .1f).Feels(Feeling.Worried))),
            Asked(View(Place.Circus, 1.2f, 0, 60, Spot("loud", -330, -60, 640, 640, Friend("🦁", -330, Pose.Sing, 1.3f), []), Spot("sing", 430, Friend("mouse", 430, Pose.Sing, 1.25f))),
                "Cover your ears! Who is roaring?", "loud", "He's loud. But he only wants his milk!",
                View(Place.Circus, 1.7f, 0, 60, Friend("🦁", -260, Pose.Cheer, 1.6f, -470).Feels(Feeling.Shouts), Friend("rabbit", 540, Pose.Hold, 1.15f, holds: "🥛").Feels(Feeling.Scared).Trembles())).Or(Busy("panda", Pose.Sing), Busy("grandma", Pose.Sing)),
            Asked(Show(1.1f, 0, Spot("concert", -440, -130, 800, 480, AsOne(Band(-60)).Sized(.64f).At(-440, Ground * .36f), []).Stays(), Spot("sleep", 230, -220, 400, 340, Friend("🐕", 230, Pose.Sleep, .95f), []), Spot("whistle", 680, Whistles("jun", 680, .8f))),
                "Four animals are making music. What is it?", "concert", "A concert. And here's a bee with flowers!",
                Show(1.6f, 0, Friend("🐔", 0, Pose.Shrug, 1.5f).Feels(Feeling.Surprised), Friend("🐝", -560, Pose.Cheer, 1.1f, 60).Bobs(60, 60, .2f).Bobs(60, 60, 1), Pic("💐", 560, -150, 500))),
            Asked(Page(Place.Theatre, Mood.Night, Pic("🪶", -60, 430, 230).Moves(0, 330, .2f, 1.6f), Spot("quiet", -480, Friend("owl", -480, Pose.Hush, 1.3f)), Spot("drum", 480, Friend("rabbit", 480, Pose.Drum, 1.2f))),
                "Whose feather is this? She's very quiet.", "quiet", "Owl is very quiet. Good night, theatre!",
                View(Place.Theatre, Mood.Night, 1.5f, 0, 60, Friend("owl", -60, Pose.Hush, 1.7f, -480), Pic("🪶", 460, 200, 330).Moves(460, -230, .1f, 1.4f))).Or(Busy("pip", Pose.Sing), Busy("mouse", Pose.Hush)));

        // The trio is built around 130, at -180, 130 and 450, then enlarged by 1.25 and shifted by
        // 50, which brings the friends to about -175, 212 and 612. That keeps them clear of the
        // mouse at -640, who has the microphone and also speaks the last words.
        return WithCounter(quiz, Show(1, 0,
                Friend("mouse", -640, Pose.Hold, 1.5f, -440, Microphone), Trio(130, Pose.Wave, Pose.Clap, Pose.Cheer).Sized(1.25f).At(50, 60), Pic("💐", -260, -330, 260), new Confetti()))
            .Ends("mouse", "Thank you! Shall I sing it again?");
    }

    /// <summary>
    /// Takes the page first, so that a question reads in the order it is seen: picture, line,
    /// answer, reply, next scene. QuestionPage wants the line and the answer before the page, and
    /// the two strings could be swapped unnoticed. Then's result is returned as a QuestionPage,
    /// which lets V3, V4 and V8 go on with Or.
    /// </summary>
    static QuestionPage Asked(Node page, string line, string answer, string reply, Node then) => new QuestionPage(line, answer, page, reply).Then(then);

    /// <summary>
    /// The cat, the snail and the two hens are the "four animals" of V8's question, so their number
    /// must match that line. With x at -60 they reach from -460 to 480, nearly even around zero,
    /// which suits the shrinking that follows. There Sized(.64) leaves the hens' feet at .64 of
    /// Ground, and At adds Ground * .36, which puts them back on the floor; the two factors must
    /// add up to 1.
    /// </summary>
    static Node Band(float x) => AsOne(
        Pic("🎹", x - 400, -165, 470), Friend("🐈", x - 400, Pose.Sit, .9f, 10).Floating().Bobs(0, 40, .2f).Bobs(0, 40, 1), Pic("scenery/drum", x + 10, -190, 350), Friend("snail", x + 10, size: .85f, y: -105),
        Friend("🐔", x + 310, Pose.Sing, 1.05f), Friend("🐔", x + 540, Pose.Sing, .85f), Notes(x + 220, 230, 190));

    // They sit in their red seats and clap.
    static Node InSeats(float x, float jump, float size = 1, int many = 4) => AsOne(new[] { "panda", "pip", "rabbit", "fox" }.Zip(SideBySide(many, 290 * size), (who, at) => AsOne(
        Box(x + at, -190 + 40 * size, 270 * size, 420 * size, 60, "#E5484D", "#B5303F"), Friend(who, x + at, jump > 0 ? Pose.Clap : Pose.Sit, .82f * size).Bobs(0, jump, .2f))));
}
