/*
 * Builds two exercises around a letter in a bottle, each returned as one tree of nodes: V5 has
 * sentences with two gaps, V6 a tale with one gap in each sentence. Both start with small local
 * functions that draw a backdrop or a figure, then pair each sentence with one picture for before
 * its gaps are filled and one for after. In V5 the sentences go straight into the lesson call. In
 * V6 they are put in an array first, because the narration, the answer list and the board must
 * agree on them. The two methods share no state.
 */
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Turtle dreams of a rabbit in the moon, and a cork tells how he saved a ship.
public sealed partial class C8_L23
{
    /// <summary>
    /// Until takes the picture before and the picture after. What stays the same in both is kept
    /// outside it, like the moon in the first sentence, so that only Frog and his bottle change. A
    /// piece that must alter has to stand in both halves.
    /// </summary>
    public Node V5()
    {
        // Later pieces lie over earlier ones, so callers pass the moon first and the figures after
        // it.
        static Node Night(params IEnumerable<IPiece?> with) => View(new(Place.Mountains, Mood.Night), 1.3f, 0, 60, with);
        // The globe is put before the caller's pieces, so they lie over it. The scene with golden
        // ink calls View itself: a globe at 560, 330 would sit on the star at 520, 280.
        static Node OnTheMoon(params IEnumerable<IPiece?> with) => View(new(Place.Space), 1.3f, 0, 60, [Pic("🌍", 560, 330, 230).Floating(), .. with]);
        // Stars places nine of these, and y grows upwards. With the cords drawn they spell "Hi":
        // two uprights at x 130 and 350 with a bar at 150 make the H, and a stem at 520 from 150
        // down to -30 makes the i. The star at 520, 280 gets no cord because it is the dot. The
        // cords come first in the list, so the stars cover their ends.
        static Node Star(float x, float y) => Pic("⭐", x, y, 110).Floating();
        // Stars, and what her brush has drawn from one to the other.
        static Node Stars(bool isDrawn) => AsOne(
            [
                .. isDrawn ? new[] { Cord("#FFD65C", 40, new(130, 330), new(130, -30)), Cord("#FFD65C", 40, new(350, 330), new(350, -30)), Cord("#FFD65C", 40, new(130, 150), new(350, 150)), Cord("#FFD65C", 40, new(520, 150), new(520, -30)) } : [],
                Star(130, 330), Star(130, 150), Star(130, -30), Star(350, 330), Star(350, 150), Star(350, -30), Star(520, 280), Star(520, 150), Star(520, -30),
            ]);

        // The words in square brackets are the gaps, and the string after each sentence names two
        // words that don't fit. All of them must also stand in the Words list, which holds the
        // twelve answers in story order and then "spoon" and "bus", which no gap needs. A wrong
        // word may be an answer elsewhere: "waited" misleads in the first sentence and is right in
        // the fifth. In the throw, the bottle starts at .1 and flies for .9, so the bang comes at
        // 1.
        return Voiced(LookFirst.ThenBring(new Collider_Drag_C8_L23_V5(), Place.Space,
            [
                ("snail", "What a dream I had! But I yawn in every sentence. Please help me!",
                    View(new(Place.Island, Mood.Night), 1.5f, 0, 60, Glowing("🌕", 560, 250, 430), Friend(Turtle, -160, Pose.Sneeze, 1.6f, -430), Pic("🍃", 760, -60, 260).Floating().Moves(130, 60, .2f, 1.6f).Turns(400, .2f, 1.6f))),
            ],
            LackingSentences.Words("threw", "moon", "got", "message", "opened", "tooth", "answered", "ink",
                "waited", "shore", "sat", "rocket", "spoon", "bus"),
            LackingSentences.Of(Night(Glowing("🌕", 400, 200, 520), Until(Frog(-240, Pose.Hold, 1.35f, -400, Bottle), AsOne(Frog(-240, Pose.Cheer, 1.35f, -400), Pic(Bottle, -100, 60, 400).Floating().Moves(330, 200, .1f, .9f).Turns(360, .1f, .9f), Pic("💥", 380, 230, 260).Floating().Comes(1).Leaves(1.6f)))),
                "He [threw] the bottle to the [moon].", "spoon, waited", ("snail", "Look at it go!"), ("snail", "He threw the bottle to the moon, and the moon said ouch.")) with { Asks = ("snail", "It was night … and Frog had … a bottle.") },
            LackingSentences.Of(OnTheMoon(Until(AsOne(Friend("rabbit", -220, Pose.PointUp, 1.25f, -400), Pic(Bottle, 240, -30, 480).Floating().Bobs(0, 40, .2f)), AsOne(Friend("rabbit", -60, Pose.Hold, 1.3f, -400, Bottle).Feels(Feeling.Happy), Pic("❤️", 330, 60, 260).Floating().Comes(.3f)))),
                "Rabbit [got] the [message].", "bus, waited", ("rabbit", "It's for me!"), ("rabbit", "I got a message! Only rockets come here.")) with { Asks = ("snail", "And who lives … up there?") },
            LackingSentences.Of(OnTheMoon(Until(AsOne(Friend("rabbit", -160, Pose.Stand, 1.3f, -400).Feels(Feeling.Effort), Corked(Posted, 0, 0, 560).Turned(40).At(130, -230)),
                    AsOne(Friend("rabbit", -160, Pose.Laugh, 1.3f, -400), Pic(Posted, 300, -130, 540), Pic("cork", 300, 190, 170).Floating().Moves(330, 330, .1f, 1.5f).Turns(700, .1f, 2)))),
                "She [opened] it with one [tooth].", "bus, waited", ("snail", "Pop!"), ("rabbit", "On the moon a cork never comes down.")) with { Asks = ("snail", "The cork sat … so tight! But rabbits … have good teeth.") },
            LackingSentences.Of(View(new(Place.Space), 1.3f, 0, 60, Until(AsOne(Stars(false), Friend("rabbit", -220, Pose.Hold, 1.25f, -400, "🖌️"), Pic("🍯", 130, -280, 260)), AsOne(Stars(true), Friend("rabbit", -220, Pose.Hold, 1.25f, -400, "🖌️").Feels(Feeling.Proud), Pic("🍯", 130, -280, 260)))),
                "She [answered] with golden [ink].", "bus, spoon", ("rabbit", "Can he read stars?"), ("snail", "She answered with golden ink, all over the sky.")) with { Asks = ("snail", "She took … her best brush.") },
            LackingSentences.Of(View(new(Place.Beach, Mood.Night), 1.4f, 0, 60, Until(AsOne(Glowing("🌕", 430, 230, 380), Frog(-200, Pose.SitOnTheGround, 1.35f, -400), Pic("🌱", 230, -300, 200)),
                    AsOne(Pic("🌙", 500, 330, 230).Floating(), Frog(-200, Pose.SitOnTheGround, 1.35f, -400).Feels(Feeling.Asleep), Pic("🌴", 250, -90, 620)))),
                "He [waited] on the [shore].", "ink, opened", ("jun", "Still nothing."), ("snail", "He waited on the shore until the round moon was thin.")) with { Asks = ("snail", "And Frog? He didn't … go home.") },
            LackingSentences.Of(Night(Glowing("🌕", 500, 230, 480), Friend("rabbit", 500, Pose.Wave, .6f, 50).Floating(), Until(AsOne(Pic("🚀", 130, -130, 560).Turned(-45), Frog(-240, Pose.Think, 1.3f, -400)),
                    AsOne(Pic("🚀", 0, 0, 640).Floating(), Frog(-90, Pose.Sit, .75f, -30).Floating(), Pic("🔥", -270, -270, 260).Floating().Turned(135)).At(-330, -130).Moves(-130, 0, .1f, 1.6f))),
                "He [sat] on a [rocket].", "spoon, ink", ("snail", "Three, two, one … zzz."), ("rabbit", "Come in, and mind the stars!")) with { Asks = ("snail", "Then Frog had … a very fast idea.") }));
    }

    /// <summary>
    /// The cork tells the tale first, then the same six sentences come back with gaps. A new
    /// sentence needs an entry in tale and its picture at the same place in told; the narration and
    /// the answer numbers follow tale by themselves.
    /// </summary>
    public Node V6()
    {
        const string cook = "👨🏻‍🍳";
        // The inside of the ship's wall, and water wherever it has a hole.
        static Node Hull(params IEnumerable<IPiece?> with) => Page(Place.Paper, [Box(0, 0, 1960, 1400, 0, "#6B4129"), .. Enumerable.Range(0, 8).Select(i => Box(0, 610 - i * 160, 1960, 154, 10, "#A9704A", "#8F5A39")), .. with]);
        // Has to come before the jet or the cork in the list given to Hull, because both are drawn
        // over it.
        static Node Hole(float x, float y) => Oval(x, y, 300, 280, "#2B1A12", "#0E4C8A");
        // Inside the path y grows downwards, though x and y place it with y upwards. The water
        // therefore ends 390 to the left of the hole and 520 below it. The thin second stroke is
        // the shine and must follow the broad one.
        static Node Jet(float x, float y) => AsOne(Stroke("M 0 0 C -210 -60 -350 60 -390 520", 150, "#A9E2FF", "#4FB0F0").At(x, y), Stroke("M -20 -20 C -200 -80 -320 20 -360 400", 26, "#FFFFFFC0").At(x, y), Pic("💦", x - 130, y + 210, 260).Floating());
        static Node Me(float x, float y, float size) => Pic(Cork, x, y, size).Floating();
        // The cap hangs on the cork's own measures, so it fits at any size: at size 620 and y -110
        // it sits at y 200 and is about 384 wide.
        static Node Captain(float x, float y, float size) => AsOne(Me(x, y, size), Pic("peaked-cap", x, y + size * .5f, size * .62f).Floating());
        // One sees below them.
        static Node Stairs() => AsOne(Enumerable.Range(0, 8).Select(i => AsOne(Box(-555 + i * 170, -335 + i * 105, 50, 130, 6, "#C98E5C", "#8A5A3C"), Box(-480 + i * 170, -275 + i * 105, 220, 62, 12, "#F0BE85", "#C98E5C"))));
        // The box is 800 high and its centre lies 400 below top, so top is the water's surface:
        // -260 gives a centre of -660. Callers pass it last, so the half-clear water lies over
        // everything in the hull. The level tells the story too: -300 with the cork in the hole,
        // -60 once the mouse has pulled it.
        static Node Flood(float top) => Flat("water", 0, top - 400, 2000, 800, "#2F9BE8B0", 0);
        // The cork lies on its side, and the mouse is drawn after it so that she sits on top.
        static Node Boat(Node mouse) => AsOne(Me(0, -50, 560).Turned(90), mouse);

        // Each entry has a sentence with its gap in brackets, two words that don't fit, and the
        // pictures before and after. Chained moves must join up: in the first tale the cork flies
        // from .1 for .5, drops from .6 for .3, and the splash comes at .9.
        Sentence[] tale =
        [
            new("The cook [threw] me away.", "hungry, sofa",
                View(new(Place.Kitchen), 1.4f, 0, 60, Friend(cook, -240, Pose.Hold, 1.05f, -400, Cork), Pic("🍲", 400, -200, 460)),
                View(new(Place.Kitchen), 1.4f, 0, 60, Friend(cook, -240, Pose.Cheer, 1.05f, -400).Feels(Feeling.Surprised), Me(-60, 200, 260).Moves(400, 330, .1f, .5f).Moves(400, 20, .6f, .3f), Pic("🍲", 400, -200, 460), Pic("💦", 400, 160, 300).Floating().Comes(.9f))),
            new("I [waited] under the stairs for a year.", "yellow, soup",
                Hull(Stairs(), Me(240, -220, 340), Pic("🕸️", 560, -20, 260).Floating()),
                Hull(Stairs(), Me(240, -220, 340), Pic("🕸️", 240, -170, 400).Floating(), Friend("🕷️", 530, Pose.Wave, .6f, -400))),
            new("Then the ship [got] a hole, and I jumped in.", "spoon, slowly",
                Hull(Hole(330, 60), Jet(330, 60), Friend(cook, -260, Pose.Fall, .95f, -360), Flood(-260)),
                Hull(Hole(330, 60), Me(330, 60, 420).Bobs(-60, 0, .1f, .2f), Friend(cook, -240, Pose.Clap, 1.05f, -400), Flood(-300))),
            new("A mouse [opened] it again. Glug!", "banana, purple",
                Hull(Hole(330, -130), Me(300, -130, 400).Bobs(-40, 0, .2f, .2f), Friend("mouse", -110, Pose.Pull, 1.2f, -400, "empty hands").AtIt().FacingRight()),
                Hull(Hole(330, 60), Jet(330, 60), Friend("mouse", -200, Pose.Swim, 1, -200).Floating(), Flood(-60))),
            new("So I was her boat, all the way to the [shore].", "drank, hungry",
                AtSea(Mood.Evening, Boat(Friend("mouse", 0, Pose.UseATelescope, .75f, 90).Floating())),
                View(new(Place.Beach), 1.4f, 0, 60, Me(330, -200, 430), Friend("mouse", -200, Pose.Cheer, 1.2f, -400), Pic("🍦", 330, 80, 230).Floating().Comes(.3f))),
            new("Now I live on a [bottle], and I'm the boss.", "sang, wrote",
                View(new(Place.Kitchen, Mood.Evening), 1.5f, 0, 60, Corked(Glass, 0, -310, 1000, Cork), TableEdge(-270)),
                View(new(Place.Kitchen, Mood.Evening), 1.5f, 0, 60, Corked(Glass, 0, -310, 1000, Cork), Pic("👑", 0, 395, 190).Floating().Comes(.1f), Friend("mouse", 420, Pose.Bow, .9f, -250), TableEdge(-270))),
        ];
        // Seven pictures for six sentences, because the first belongs to the cork's opening line.
        // In the dark scene the shade comes first in the list, so the glow, the stairs and the
        // cork stay bright above it.
        Node[] told =
        [
            View(new(Place.ShipDeck), 1.3f, 0, 60, Captain(0, -110, 620)),
            View(new(Place.ShipDeck), 1.4f, 0, 60, Friend(cook, -380, Pose.Throw, 1, -400, "empty hands").FacingRight(), Me(-60, 260, 260).Moves(520, 60, .2f, 1.2f).Turns(500, .2f, 1.2f)),
            Hull(Flat("dark", 0, 0, 1960, 1120, "#08103890", 0), Glow(260, -190, 1100), Stairs(), Me(260, -190, 380), Pic("🕸️", 620, 0, 300).Floating()),
            Hull(Hole(200, 90), Me(200, 90, 460), Pic("💦", -60, 260, 230).Floating(), Pic("💦", 480, 260, 230).Floating(), Friend(cook, -380, Pose.Cheer, 1, -400)),
            Hull(Hole(330, 60), Jet(330, 60), Friend("mouse", -560, Pose.Hold, 1.4f, -430, Cork).Feels(Feeling.Surprised), Flood(-330)),
            AtSea(Mood.Day, Boat(Friend("mouse", 0, Pose.Shelter, .7f, 90).Floating()), Pic("🏝️", 640, 30, 480).Floating()),
            View(new(Place.Kitchen), 1.6f, 0, 60, Corked(Glass, -80, -290, 1000, Cork), Pic("🥫", 430, -110, 330).Floating(), Pic("🧂", -560, -110, 330).Floating(), TableEdge(-270)),
        ];
        // One object goes through the next steps: Tell gets it with the narration, then it takes
        // the answer list, and GapTales.Of builds the board around it.
        var part = new C8_L23_V6();
        // The spoken lines are the opening, one for each sentence, and the call to play. That is
        // eight lines for seven pictures, as the last has none in told.
        Tell(part, ["I'm only a cork, but I saved a ship.", .. tale.Select(s => s.Whole), "I float, but my words sink. Drag them back!"]);
        // Answers are numbered from 1, not 0, and follow the order of tale: 1 to 6 here.
        part.correctAnswerList = [.. Enumerable.Range(1, tale.Length)];
        return Voiced(GapTales.Of(part, Place.ShipDeck, told, tale));
    }
}
