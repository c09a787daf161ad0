/*
 * Makes two lessons, each a story whose sentences lack words: V5 is a dream with two gaps in each
 * of six sentences, V6 a cork's tale with one gap in each of six. Square brackets mark the lacking
 * words, and the string after a sentence holds two wrong ones to choose from. Small local
 * functions draw what several scenes share, and pieces listed later lie in front. V6 also fills
 * its part with texts and answers before it hands the part to GapTales.Of.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Turtle dreams of a rabbit in the moon, and a cork tells how he saved a ship.
public sealed partial class C8_L23
{
    public Node V5()
    {
        // Whoever dreams all this lies in a corner of it.
        static Node Dreamer() => AsOne(Friend(Turtle, -730, Pose.Sleep, .75f, -400), Pic("💤", -600, -110, 130).Bobs(0, 40, .2f));
        // Dreamer is listed apart from the pieces that change, so the sleeper stays in the corner
        // before and after the gaps are filled. Scenes that use neither this nor OnTheMoon must
        // add Dreamer themselves.
        static Node Night(params IEnumerable<IPiece?> with) => View(Place.Hills, Mood.Night, 1.3f, 0, 60, [Dreamer(), .. with]);
        static Node OnTheMoon(params IEnumerable<IPiece?> with) => View(Place.Space, 1.3f, 0, 60, [Pic("🌍", 560, 330, 230), Dreamer(), .. with]);
        // Stars sets nine of these, with or without the cords. The cords come first in its list,
        // so their ends lie under the stars. Drawn, they read "Hi": uprights at x 130 and 350 with
        // a bar at y 150, then a short stroke at 520 below a lone star at 280.
        static Node Star(float x, float y) => Pic("⭐", x, y, 110);
        // Stars, and what her brush has drawn from one to the other.
        static Node Stars(bool isDrawn) => AsOne(
            [
                .. isDrawn ? new[] { Cord("#FFD65C", 40, new(130, 330), new(130, -30)), Cord("#FFD65C", 40, new(350, 330), new(350, -30)), Cord("#FFD65C", 40, new(130, 150), new(350, 150)), Cord("#FFD65C", 40, new(520, 150), new(520, -30)) } : [],
                Star(130, 330), Star(130, 150), Star(130, -30), Star(350, 330), Star(350, 150), Star(350, -30), Star(520, 280), Star(520, 150), Star(520, -30),
            ]);

        // Every word used in a gap or as a wrong choice must also stand in Words. Of its fourteen,
        // twelve fill gaps, while "sang" and "star" serve only as wrong choices. Each sentence
        // lacks a verb and a noun and offers one wrong word of each kind, so the kind of word
        // alone doesn't settle a gap. The with clause adds what is said as the question, and Until
        // holds the picture before and the picture after.
        return Voiced(LookFirst.ThenBring(new Collider_Drag_C8_L23_V5(), Place.Space,
            [
                ("snail", "What a dream I had! But I can't stop yawning. Please help me!",
                    View(Place.Island, Mood.Night, 1.5f, 0, 60, Glowing("🌕", 560, 250, 430), Friend(Turtle, -160, Pose.Sleep, 2, -430), Pic("💤", 330, 60, 260).Bobs(0, 40, .2f))),
            ],
            LackingSentences.Words("threw", "moon", "got", "message", "opened", "tooth", "answered", "ink",
                "waited", "shore", "sat", "rocket", "sang", "star"),
            Gaps(Night(Until(AsOne(Glowing("🌝", 480, 270, 420), Frog(-200, Pose.Hold, 1.35f, -400, Sent)), AsOne(Glowing("🌕", 480, 270, 420), Stroke("M -110 -50 L -45 -15 L -110 20 M 110 -50 L 45 -15 L 110 20", 20, Color.Ink).At(480, 270), Oval(480, 175, 80, 70, "#7A3F2C"), Pic("🩹", 550, 390, 170).Comes(1), Frog(-200, Pose.Throw, 1.35f, -400, "empty hands").FacingRight(), Pic(Bottle, -60, 100, 360).Moves(270, 0, .1f, .7f).Turns(360, .1f, .7f)))),
                "He [threw] the bottle to the [moon].", "answered, shore", ("snail", "Look at it go!"), ("snail", "He threw the bottle to the moon, and the moon said ouch.")) with
            { Asks = ("snail", "It was night … and Frog had … a bottle.") },
            Gaps(OnTheMoon(Until(AsOne(Friend("rabbit", -220, Pose.PointUp, 1.25f, -400), Pic(Bottle, 240, -30, 480).Bobs(0, 40, .2f)), AsOne(Friend("rabbit", -200, Pose.Hold, 1.3f, -400, Sent).Feels(Feeling.Happy), Pic("🚀", 330, -130, 480)))),
                "Rabbit [got] the [message].", "waited, rocket", ("rabbit", "It's for me!"), ("rabbit", "I got a message! Only rockets come here.")) with
            { Asks = ("snail", "And who lives … up there?") },
            Gaps(OnTheMoon(Until(AsOne(Friend("rabbit", -100, Pose.Hold, 1.3f, -400, Posted).Feels(Feeling.Effort).OnFace(Pic(Cork, 0, 0, 0), .3f, .34f)),
                    AsOne(Friend("rabbit", -160, Pose.Hold, 1.3f, -400, "📜").Feels(Feeling.Happy), Pic(Glass, 300, -130, 540), Pic("cork", 300, 190, 170).Moves(330, 330, .1f, 1.5f).Turns(700, .1f, 2)))),
                "She [opened] it with one [tooth].", "threw, star", ("snail", "Pop!"), ("rabbit", "On the moon a cork comes down slowly.")) with
            { Asks = ("snail", "The cork was … so tight! But rabbits … have good teeth.") },
            Gaps(View(Place.Space, 1.3f, 0, 60, Dreamer(), Until(AsOne(Stars(false), Friend("rabbit", -220, Pose.Hold, 1.25f, -400, "🖌️"), Pic(Gold, 130, -280, 260)), AsOne(Stars(true), Friend("rabbit", -220, Pose.Hold, 1.25f, -400, "🖌️").Feels(Feeling.Proud), Pic(Gold, 130, -280, 260)))),
                "She [answered] with golden [ink].", "sang, tooth", ("rabbit", "Can he read stars?"), ("snail", "She answered with golden ink, all over the sky.")) with
            { Asks = ("snail", "She took … her best brush.") },
            Gaps(View(Place.Beach, Mood.Night, 1.4f, 0, 60, Dreamer(), Until(AsOne(Glowing("🌕", 430, 230, 380), Frog(-200, Pose.SitOnTheGround, 1.35f, -400), Pic("🌱", 230, -300, 200)),
                    AsOne(Pic("🌙", 500, 330, 230), Frog(-200, Pose.SitOnTheGround, 1.35f, -400).Feels(Feeling.Asleep), Pic("🌴", 250, -90, 620)))),
                "He [waited] on the [shore].", "answered, moon", ("jun", "Still nothing."), ("snail", "He waited on the shore until the round moon was thin.")) with
            { Asks = ("snail", "And Frog? He didn't … go home.") },
            Gaps(View(Place.Sea, Mood.Night, 1.3f, 0, 60, Glowing("🌕", 480, 200, 560), Friend("rabbit", 480, Pose.Wave, .7f, -10).Floating(), Dreamer(), Until(AsOne(Pic("🚀", 30, -150, 480).Turned(-45), Frog(-330, Pose.Think, 1.3f, -400)),
                    AsOne(Pic("🔥", -400, 0, 260).Turned(90), Pic("🚀", 0, 0, 700).Floating().Turned(-45), Frog(0, Pose.Sit, .88f, -80).Floating()).At(-330, -130).Moves(-130, -60, .1f, 1.6f))),
                "He [sat] on a [rocket].", "opened, star", ("snail", "Three, two, one … zzz."), ("rabbit", "Come in, and mind the stars!")) with
            { Asks = ("snail", "Then Frog had … a very fast idea.") }));
    }

    public Node V6()
    {
        // It has to be a constant, since the static local function Thrown uses it too.
        const string cook = "👨🏻‍🍳";
        // The inside of the ship's wall, and water wherever it has a hole.
        static Node Hull(float lamp, params IEnumerable<IPiece?> with) => Page(Place.Paper, [Box(0, 0, 1960, 1400, 0, "#6B4129"), .. Enumerable.Range(0, 6).Select(i => Box(0, 610 - i * 160, 1960, 154, 10, "#A9704A", "#8F5A39")), Box(0, -480, 1960, 320, 0, "#E0AE7C", "#B98050"), Box(0, -322, 1960, 30, 0, "#7A4B2E"), Glow(lamp, 330, 900), Cord("#D9B27A", 14, new(lamp, 560), new(lamp, 420)), Pic("🏮", lamp, 350, 230), Pic(Barrel, -800, -150, 460), Oval(-600, 190, 290, 290, "#E9BE5E", "#A8792F"), Oval(-600, 190, 220, 220, "#BFE6FF", "#2F8FDB"), .. with]);
        // Hole, Jet, Plug and Spray all take the middle of the leak, so a scene must give them the
        // same x and y. Plug's rim is 310 by 290, just enough to cover this oval. Its body is 17
        // ovals, each 10 further left and 4 lower, and the face sits one step beyond the last, at
        // x - 170, y - 68.
        static Node Hole(float x, float y) => Oval(x, y, 300, 280, "#2B1A12", "#0E4C8A");
        // Path strings count y downwards, while At and Oval count it upwards. So the water that
        // ends at 430 in the path meets foam placed at y - 420. For a hole at 420, 60 the foam
        // runs from x -120 to 310, its heights alternating between -360 and -340.
        static Node Jet(float x, float y) => AsOne(
            Cut("M 30 -90 C -190 -130 -420 20 -520 430 L -110 430 C -130 250 -60 110 30 90 Q 110 0 30 -90 Z", 20, "#A9E2FF", "#4FB0F0").At(x, y),
            Stroke("M -20 -50 C -200 -60 -350 90 -420 400 M -10 10 C -130 20 -240 140 -280 400 M 0 50 C -80 80 -160 180 -180 400", 20, "#FFFFFFB0").At(x, y),
            AsOne(new[] { -540f, -440, -330, -220, -110 }.Select((foam, i) => Oval(x + foam, y - 420 + i % 2 * 20, 170, 120, "#FFFFFF", "#CDEBFF"))));
        // It sits in the hole, and one sees its end.
        static Node Plug(float x, float y) => AsOne(
            [
                Oval(x, y, 310, 290, "#2B1A12"), .. Enumerable.Range(0, 17).Select(i => Oval(x - i * 10, y - i * 4, 270, 250, "#BE8449", "#A9713C")),
                AsOne(Oval(0, 0, 270, 250, "#F0C794", "#DBA668"), Oval(-56, 30, 66, 76, Color.White), Oval(56, 30, 66, 76, Color.White), Oval(-52, 24, 34, 42, Color.Ink), Oval(52, 24, 34, 42, Color.Ink), Stroke("M -50 40 Q 0 84 50 40", 14, "#7A3F2C")).At(x - 170, y - 68),
            ]);
        static Node Spray(float x, float y) => AsOne(Pic("💦", x + 130, y + 170, 190).Bobs(20, 20, .1f), Pic("💦", x + 190, y - 120, 190).Turned(90).Bobs(20, -20, .3f), Pic("💦", x - 110, y + 190, 190).Mirrored().Bobs(-20, 20, .5f));
        static Node Me(float x, float y, float size) => Pic(Cork, x, y, size);
        // The cap follows the cork's size: for 560 at y 60 it sits at 340 and is 347.2 wide.
        static Node Captain(float x, float y, float size) => AsOne(Me(x, y, size), Pic("peaked-cap", x, y + size * .5f, size * .62f));
        // One sees below them.
        static Node Stairs() => AsOne(Enumerable.Range(0, 8).Select(i => AsOne(Box(-705 + i * 150, -335 + i * 105, 50, 130, 6, "#C98E5C", "#8A5A3C"), Box(-640 + i * 150, -275 + i * 105, 220, 62, 12, "#F0BE85", "#C98E5C"))));
        // The given top is the water's surface: the sheet is 800 high and its middle lies 400
        // lower, so Flood(-260) is centred on -660. Hull scenes list it last, so that the water
        // covers whoever stands in it. A higher number means a deeper flood, as with -60 once the
        // mouse has opened the hole.
        static Node Flood(float top) => Flat("water", 0, top - 400, 2000, 800, "#2F9BE8B0", 0);
        // The cork lies on its side, and the mouse comes after it so as to sit in front. The mouse
        // needs a y of its own, about 90, to be on top.
        static Node Boat(Node mouse) => AsOne(Me(0, -50, 560).Turned(90), mouse);

        // Head over heels into the bin.
        static Node Thrown() => AsOne(Friend(cook, -260, Pose.Throw, 1, -400, "empty hands").FacingRight(), Stroke("M -60 -190 Q 40 -290 150 -270 M -40 -120 Q 40 -200 130 -190 M -10 -50 Q 40 -110 120 -120", 12, "#FFFFFFD0"), Me(250, 190, 300).Turned(-125).Wobbles(20, .2f), Pic("🗑️", 420, -210, 430));

        // The first picture goes with the sentence while it lacks its word, and the second shows
        // what comes of it, such as the plugged hole after the jet. Wrong words are of the same
        // kind as the right one, verbs for a verb and nouns for a noun, so that each still fits
        // the grammar.
        Sentence[] tale =
        [
            new("The cook [threw] me away.", "opened, answered",
                View(Place.Kitchen, 1.4f, 0, 60, Thrown()),
                View(Place.Kitchen, 1.4f, 0, 60, Friend(cook, -240, Pose.Wave, 1.15f, -400), Me(420, 80, 280).Bobs(0, 30, .1f, .3f), Pic("🗑️", 420, -210, 430))),
            new("I [waited] under the stairs for a year.", "danced, answered",
                Hull(-330, Stairs(), Pic("📅", 480, 40, 230), Pic(Bored, 200, -190, 400), Pic("🕸️", 60, -90, 260)),
                Hull(-330, Stairs(), Pic("📅", 480, 40, 230), Pic(Bored, 200, -190, 400), Pic("🕸️", 60, -90, 260), Friend("🕷️", 560, Pose.Wave, .8f, -400))),
            new("Then the ship [got] a hole, and I jumped in.", "closed, threw",
                Hull(-70, Hole(420, 60), Jet(420, 60), Friend(cook, -460, Pose.Fall, .9f, -360), Me(190, 290, 280).Turned(65).Bobs(40, -20, .2f), Flood(-260)),
                Hull(0, Plug(420, 60), Friend(cook, -300, Pose.Clap, 1.05f, -400), Flood(-300))),
            new("A mouse [opened] it again. Glug!", "closed, answered",
                Hull(0, Box(-130, -340, 340, 110, 14, "#E0AA70", "#A9683A"), Friend("mouse", -130, Pose.Pull, 1.2f, -290).FacingRight().Feels(Feeling.Effort), Spray(415, -100), Plug(415, -100).Trembles(.3f), Flood(-370)),
                Hull(0, Hole(330, 60), Jet(330, 60), Friend("mouse", -200, Pose.Swim, 1, -200).Floating(), Flood(-60))),
            new("So I was her boat, all the way to the [shore].", "ship, pond",
                AtSea(Mood.Evening, Boat(Friend("mouse", 0, Pose.UseATelescope, .75f, 90).Floating()), Coast(470, -110, .8f)),
                View(Place.Beach, 1.4f, 0, 60, Me(330, -200, 430), Friend("mouse", -200, Pose.Cheer, 1.2f, -400), Pic("🍦", 330, 80, 230).Comes(.3f))),
            new("Now I live on a [bottle], and I'm the boss.", "ship, barrel",
                View(Place.Kitchen, Mood.Evening, 1.5f, 0, 60, Corked(Glass, 0, 5, 540, Cork), Pic("🧂", -460, -110, 330), TableEdge(-270)),
                View(Place.Kitchen, Mood.Evening, 1.5f, 0, 60, Corked(Glass, 0, 5, 540, Cork), Pic("🧂", -460, -110, 330), Pic("👑", 0, 400, 150).Comes(.1f), Friend("mouse", 420, Pose.Bow, .9f, -250), TableEdge(-270))),
        ];
        // It goes down in blue water.
        static Node Sunk(string word, float x, float y, float turned) => AsOne(Box(0, 0, 300, 130, 24, "#BFE6FFC0", "#8FCBF5C0"), Text(word, 84, 0, 0, 280, 120, "#1F4E8C", weight: 800)).Turned(turned).At(x, y).Bobs(0, -20, .3f);

        // One picture for the opening line, then one for each sentence in the order of tale, seven
        // in all. Whoever adds or moves a sentence must do the same here. The words that sink in
        // the first picture are three of those the tale lacks.
        Node[] told =
        [
            View(Place.Sea, 1.3f, 0, 60, Pic("⛵", 600, 130, 430), Captain(-60, 60, 560), Waves(-110), Sunk("threw", -560, -250, -12), Sunk("got", 480, -230, 10), Sunk("shore", 760, -330, -8)),
            View(Place.Kitchen, 1.4f, 0, 60, Thrown()),
            Hull(-330, Flat("dark", 0, 0, 1960, 1120, "#08103890", 0), Glow(260, -190, 1100), Stairs(), Pic("🕸️", 470, -60, 360), Pic(Bored, 240, -150, 480)),
            Hull(-70, Hole(520, 100), Jet(520, 100), Friend(cook, -450, Pose.Fall, .85f, -360), Me(230, 280, 360).Turned(65).Bobs(60, -30, .2f), Flood(-300)),
            Hull(0, Hole(330, 60), Jet(330, 60), Friend("mouse", -560, Pose.Hold, 1.4f, -430, Cork).Feels(Feeling.Surprised), Flood(-330)),
            AtSea(Mood.Day, Boat(Friend("mouse", 0, Pose.Shelter, .7f, 90).Floating()), Coast(600, -110, 1)),
            View(Place.Kitchen, 1.6f, 0, 60, Corked(Glass, -60, 45, 640, Cork), Pic("🥫", 430, -110, 330), Pic("🧂", -560, -110, 330), TableEdge(-270)),
        ];
        var part = new C8_L23_V6();
        // Eight lines are told: the opening, the six whole sentences read from tale, and the task.
        // Taking them from tale keeps what is heard equal to what is later asked.
        Tell(part, ["I'm only a cork, but I saved a ship.", .. tale.Select(s => s.Whole), "I float, but my words sink. Drag them back!"]);
        // Answers are numbered from 1, not 0, and follow the order of tale: six sentences give 1
        // to 6. The count comes from tale, so a new sentence gets its number without a change
        // here.
        part.correctAnswerList = [.. Enumerable.Range(1, tale.Length)];
        return Voiced(GapTales.Of(part, Place.ShipDeck, told, tale));
    }
}
