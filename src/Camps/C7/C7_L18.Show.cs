/*
 * Builds the closing quiz: ten picture questions, a row of ten guests tied to the number of the
 * answer, and a last scene with a thank-you. V8 first makes the figures that will be replaced,
 * then the questions that refer to them, then adds the guests to the quiz and wraps it all in a
 * counter. Curtains, notes, microphone and trio come from the other half of the class.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The last show, in which everything goes a little wrong. With each right answer somebody more sits and listens.
public sealed partial class C7_L18
{
    /// <summary>
    /// Every page offers two named targets, and the answer string must match one of them letter for
    /// letter. The other target gets no found pieces.
    /// </summary>
    public Node V8()
    {
        // The frame is fixed at 380 by 600, and x places only the frame. The caller gives the same
        // x again to the figure inside, so change both together or the figure slips out of its
        // spot.
        static Node Somebody(string name, float x, Node waits, params IEnumerable<IPiece?> found) => Spot(name, x, -50, 380, 600, waits, found);
        // Frame and picture share one centre, worked out from the size, so they can't drift apart.
        // The factor .46 instead of .5 lets the picture dip slightly below Ground: at a size of
        // 460 the centre is 211.6 up and the lower edge 18.4 under it.
        static Node Thing(string name, Sprite picture, float x, float size, params IEnumerable<IPiece?> found) => Spot(name, x, Ground + size * .46f, size, size, Pic(picture, x, Ground + size * .46f, size), found);
        // These are the pieces that give way when the answer is found, so each is used on its page
        // and again in an Instead. The last question replaces two: the feather, and the rabbit
        // with the trumpet, who is also the waiting picture of the wrong spot.
        Node owl = Friend("owl", -600, Pose.Stand, 1.1f), empty = Friend("fox", -620, Pose.Think, 1), waits = Friend("zarir", -700, Pose.Bow, .95f), small = Friend("mouse", -560, Pose.Shrug, 1.1f), bird = Pic("🐦‍⬛", -520, 160, 330).Floating(), sings = Friend("mouse", -560, Pose.Sing, 1.1f), tamer = Friend("rabbit", -640, Pose.Point, 1).FacingRight(), flowers = Friend("grandma", -640, Pose.Hold, .95f, holds: "💐"), feather = Pic("🪶", -500, 330, 260).Floating(), plays = Friend("rabbit", 620, Pose.Hold, 1.05f, holds: Trumpet);
        // Found pieces play together, timed by their own numbers. Five feathers leave Owl at .1 to
        // .5 and end at -820, -650, -480, -310 and -140, by turns 400 and 270 high. The stage and
        // its two wheels are one group, so a single Moves takes them along. InSeats draws the
        // audience twice: with a jump of 0 they stand still, with 40 they clap and bob, while
        // their seats, listed after each figure, stay put in front.
        var quiz = AskOnPages(Place.Theatre, "bear",
            new("It's golden, and Owl loses her feathers.", "trumpet", OnStage(1,
                owl, Thing("drum", Drum, 640, 360),
                Thing("trumpet", Trumpet, 100, 460, new Instead { of = owl }, Pic(Trumpet, 100, -60, 480).Floating().Wobbles(9, .1f), Friend("🐔", -600, Pose.Shrug, 1), AsOne(Enumerable.Range(0, 5).Select(i => Pic("white feather", -560, 0, 150).Floating().Moves(-820 + i * 170, 400 - i % 2 * 130, .1f + i * .1f, 1))))),
                "The trumpet! Owl looks like a chicken."),
            new("Shh! She has a finger on her lips. What is she like?", "quiet", OnStage(1.2f,
                Somebody("loud", 560, Friend("bear", 560, Pose.Cheer, 1.05f).Feels(Feeling.Shouts)),
                Somebody("quiet", -260, Friend("mei", -260, Pose.Hush, 1.25f), Friend("mei", -260, Pose.Hush, 1.25f), Friend("🐈", 60, Pose.Sleep, .9f).Comes(.2f), Pic("💤", 230, 0, 170).Floating().Comes(.4f))),
                "She's quiet. Bear, did you hear that?"),
            new("It's made of wood, and it has a red curtain.", "stage", Page(Place.Street,
                empty, Thing("bed", "🛏️", 690, 360),
                Spot("stage", 110, -10, 640, 640, Pic(Stage, 110, 0, 660), new Instead { of = empty }, AsOne(Pic(Stage, 110, 20, 660), Oval(-70, -300, 110, 110, "#4A4E63", "#2B2350"), Oval(290, -300, 110, 110, "#4A4E63", "#2B2350")).Moves(-170, 0, .1f, 2), Friend("fox", 560, Pose.Run, 1).Walks(420, .1f))),
                "The stage! Stop, it has wheels!"),
            new("They sit in their red seats and clap.", "audience", OnStage(1.3f,
                waits, Somebody("snail", 720, Friend("snail", 720, size: 1.1f)),
                Spot("audience", 40, -130, 920, 480, InSeats(40, 0), new Instead { of = waits }, InSeats(40, 40), Friend("zarir", -700, Pose.Cheer, .95f))),
                "That's the audience. They like everything!"),
            new("It makes Mouse louder than the drum.", "microphone", OnStage(1,
                small, Somebody("drum", 600, Friend("panda", 600, Pose.Drum, 1)),
                Spot("microphone", 60, -60, 330, 600, Mic(60, 1.5f), new Instead { of = small }, Friend("mouse", -480, Pose.Hold, 1.2f, holds: Microphone).Feels(Feeling.Sings), Notes(-180, 260, 260), Friend("panda", 600, Pose.Ears, 1))),
                "The microphone. Sorry, Panda!"),
            new("Your lips can do it, and a blackbird does it better.", "whistle", Page(Place.Meadow,
                bird, Somebody("sleep", 640, Friend("bear", 640, Pose.Stand, 1).Feels(Feeling.Asleep)),
                Somebody("whistle", 60, Friend("jun", 60, Pose.Hold, 1.15f).Feels(Feeling.Sings), new Instead { of = bird }, Friend("jun", 60, Pose.Hold, 1.15f).Feels(Feeling.Sings), Pic("🐦‍⬛", -520, 160, 330).Floating().Moves(60, 410, .1f, .8f), Notes(290, 260, 170))),
                "Jun can whistle. The bird wants to be his teacher."),
            new("It rolls away when Mouse sings.", "drum", OnStage(1.1f,
                sings, Thing("piano", "🎹", 640, 440),
                Thing("drum", Drum, 100, 430, new Instead { of = sings }, Friend("mouse", -560, Pose.Run, 1.1f).FacingRight(), Pic(Drum, 100, -150, 430).Moves(330, -150, .1f, 1).Turns(-300, .1f, 1))),
                "The drum! Catch it, Mouse."),
            new("Cover your ears! He's roaring. What is he like?", "loud", Page(Place.Circus,
                tamer, Somebody("quiet", 690, Friend("mouse", 690, Pose.Hush, 1)),
                Spot("loud", 80, -80, 560, 560, Friend("🦁", 80, Pose.Stand, 1.15f), new Instead { of = tamer }, Friend("🦁", 80, Pose.Cheer, 1.15f).Feels(Feeling.Shouts), Friend("rabbit", -640, Pose.Head, 1), Pic("💨", -280, 60, 330).Floating().Mirrored().Comes(.1f), Pic("🎩", -600, 360, 200).Floating().Moves(-820, 430, .2f, .8f))),
                "He's loud. But he only wants his milk!"),
            new("Three friends play, and they get flowers: what is it?", "concert", OnStage(1.1f,
                flowers,
                Spot("sleep", 820, -250, 260, 220, Friend("🐈", 820, Pose.Sleep, .65f)),
                Spot("concert", 180, -60, 960, 580, Trio(180, Pose.Stand, Pose.Stand, Pose.Stand), new Instead { of = flowers }, Trio(180, Pose.PlayTheViolin, Pose.PlayTheGuitar, Pose.Drum), Friend("grandma", -640, Pose.Throw, .95f, holds: "💐"), Friend("🐝", -260, Pose.Cheer, .7f, 130).Floating().Comes(.4f))),
                "A concert. And a bee came with the flowers!"),
            new("You can hear a feather fall. It's very …", "quiet", Page(new Backdrop(Place.Theatre, Mood.Night),
                feather,
                Somebody("trumpet", 620, plays),
                Somebody("quiet", 60, Friend("owl", 60, Pose.Hush, 1.2f), new Instead { of = feather }, new Instead { of = plays }, Friend("rabbit", 560, Pose.Sleep, 1), Pic(Trumpet, 780, -290, 220), Friend("owl", 60, Pose.Hush, 1.2f), Pic("🪶", -500, 330, 260).Floating().Moves(-440, -290, .1f, 1.6f), Friend("mouse", -220, Pose.Listen, .8f).Comes(.2f))),
                "Very quiet. Good night, theatre!"));
        // Index counts from 0 and answers from 1, hence i + 1: guest 0 belongs to the first answer
        // and guest 9 to the tenth. The 10 must equal the number of questions above, and heads
        // needs at least ten entries, or the indexing throws. At a size of 96 and a step of 98 the
        // heads sit side by side without touching.
        foreach (var (i, x) in SideBySide(10, 98).Index()) quiz.Add(Named($"guest {i}", Pic(heads[i], x - 80, 472, 96).Floating()).With(answer: i + 1));
        // The guests must be in the quiz before it is wrapped here. The second argument is the
        // closing picture, with open curtains and the trio waving, and Ends gives Mouse the last
        // words.
        return WithCounter(quiz, OnStage(1,
                Curtains(open: true), Trio(0, Pose.Wave, Pose.Wave, Pose.Wave), Friend("mouse", -640, Pose.Hold, 1, holds: Microphone), Pic("💐", 640, -230, 260)))
            .Ends("mouse", "Thank you! Shall I sing it again?");
    }

    // Four who sit in their red seats and clap.
    static Node InSeats(float x, float jump) => AsOne(new[] { "panda", "pip", "rabbit", "fox" }.Zip(SideBySide(4, 230), (who, at) => AsOne(
        Friend(who, x + at, jump > 0 ? Pose.Clap : Pose.Stand, .72f, -330).Floating().Bobs(0, jump, .2f), Box(x + at, -300, 210, 130, 36, "#E5484D", "#B5303F"))));
}
