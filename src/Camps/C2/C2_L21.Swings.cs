/*
 * Builds two pages of questions about instruments: one where the choices hang on swings in a
 * forest, one at a camp fire. V5 asks five questions through its local Ask, which counts the turns
 * and takes light, zoom and the height of each swing from that count. V7 writes out its four
 * questions and makes the things to tap with Tool and Found. Both give their questions to
 * AskOnPages and close with After, a row of pictures that each have a sentence to go with them.
 * Swing, Moving and Wood serve the forest, Camp the fire.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Music on swings and at the camp fire. The piano is too heavy for any of them.
public sealed partial class C2_L21
{
    /// <summary>It hangs from above the picture. Whoever is there stands on its board.</summary>
    static Node Swing(float x, float y, params IEnumerable<IPiece?> there)
    {
        // The group is put at height 600, so all that is in it counts from the point where the
        // cords hang: a height in the picture is that height minus 600 in here. With y = -330 the
        // cords end at -930, and whoever stands on the board needs -930 as foot height too. The
        // board is 50 thick with its middle 12 below y, so feet stand 13 below its upper edge.
        var swing = AsOne([Cord("#FFF3D6", 10, new(-190, 0), new(-190, y - 600)), Cord("#FFF3D6", 10, new(190, 0), new(190, y - 600)), Box(0, y - 612, 430, 50, 18, "#D9965F", "#9A6040"), .. there]);
        return swing.At(x, 600);
    }

    /// <summary>
    /// Each turn starts .1 after the one before has ended (.1 + .5 = .6, next at .7), so they don't
    /// overlap. The last leads back to 0, and from 3.3 on the swing hangs straight. Whoever changes
    /// one time has to shift the later ones.
    /// </summary>
    static Node Moving(Node swing, float wide = 13) => swing.Turns(wide, .1f, .5f).Turns(-wide, .7f, .9f).Turns(wide, 1.7f, .9f).Turns(0, 2.7f, .6f);

    /// <summary>
    /// The crowns come after the caller's pieces and so lie over them: leaves cover what reaches
    /// into the two upper corners.
    /// </summary>
    static Node Wood(float zoom, float x, Mood mood, params IEnumerable<IPiece?> with) => View(new(Place.Forest, mood), zoom, x, 60, [.. with, Near("crown", -600, 650, 1100), Near("crown", 620, 650, 1100)]);

    public Node V5()
    {
        var turn = 0;
        // One light for each call of Ask. A sixth question needs a sixth entry here, or hours[n]
        // throws.
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night];
        QuestionPage Ask(string line, string right, string one, string other, Func<float, Node[]> played)
        {
            // Taken once per question: the lambdas below may run later, when turn has already
            // moved on, and they must still see their own number.
            var n = turn++;
            // Zoom runs 1.3, 1.45, 1.6 and starts over, and the view shifts by 200 at each second
            // question. OrderBy puts false before true, so the right spot comes last in the list
            // and what it shows when found lies over its neighbours; its place in the picture
            // stays, as x was worked out before.
            return new(line, right, Wood(1.3f + n % 3 * .15f, n % 2 * 200, hours[n], Among(right, n, one, other).Select((name, i) =>
            {
                // Three names stand at -610, 0 and 610. The heights go round with the question:
                // for n = 1 they are -240, -190 and -290 from left to right.
                var (x, y) = ((i - 1) * 610f, -290 + (i + n) % 3 * 50f);
                Node Hangs() => Swing(x, y, Pic(PictureOf(name), 0, y - 600 + 180, 410).Floating());
                // Only the right spot gets something to show when found. A player named "swings"
                // is set on a moving swing of the same x and y, while other pieces, like the panda
                // on the ground, stay as they are. The tune hangs on an empty node, and tunes
                // needs an entry for each right name.
                return Spot(name, x, y + 190, 430, 440, Hangs(),
                    name == right ? [.. played(x).Select(p => p.Name == "swings" ? Moving(Swing(x, y, p.At(0, y - 600))) : p), Named("tune", AsOne()).Sounds(tunes[name], .1f), Note(x + 230, 260, .5f, 190)] : []);
            }).OrderBy(spot => spot.Name == right)));
        }
        // The name is the sign by which Ask knows whom to put on the swing. The foot height is 0
        // because Ask moves the whole node to the board.
        static Node Up(string who, float size = .95f) => Named("swings", AsOne(Plays(who, 0, size, 0).Floating()));
        // The closing pictures follow Words, not the questions: guitar, piano, violin, trumpet,
        // flute. Words therefore needs at least five entries in that order, or a sentence stands
        // under the wrong picture.
        return AskOnPages(Place.Forest, "rabbit",
            Ask("It's heavy, and it's black and white. What is it?", "piano", "flute", "guitar",
                x => [Plays("panda", x, 1, Foot), Pic("💥", x - 330, -330, 260).Floating().Comes(.1f).Leaves(1), Pic("💥", x + 330, -330, 260).Floating().Comes(.1f).Leaves(1)]),
            Ask("What is long and thin?", "flute", "piano", "violin", _ => [Up("mouse", 1.2f)]),
            Ask("Find the violin.", "violin", "trumpet", "flute", _ => [Up("mei")]),
            Ask("What does Fox play?", "guitar", "violin", "trumpet", _ => [Up("fox")]),
            Ask("What says toot, toot?", "trumpet", "guitar", "piano", _ => [Up("zarir")]))
            .After(
                ([("rabbit", Words[0].Sentence)], Wood(1.4f, 0, Mood.Day,
                    Friend("🐿️", 620, Pose.Dance, 1.1f, Foot),
                    Moving(Swing(-200, -330, Plays("fox", 0, 1.35f, -930).Floating())))),
                ([("rabbit", Words[1].Sentence)], TooHeavy()),
                ([("rabbit", Words[2].Sentence)], Wood(1.6f, 200, Mood.Evening,
                    Plays("mei", -200, 1.5f, -540),
                    Friend("🐻", 470, Pose.Sleep, 1, -400),
                    Pic("💤", 620, 60, 200).Floating().Comes(.6f))),
                ([("rabbit", Words[3].Sentence)], Wood(1.5f, -200, Mood.Evening,
                    Plays("zarir", -460, 1.5f, -540).FacingRight(),
                    Friend("rabbit", 380, Pose.Ears, 1.1f, Foot).Feels(Feeling.Surprised).Moves(560, Foot, .5f, 1.2f),
                    Pic("💨", -20, 60, 330).Mirrored().Floating().Comes(.4f))),
                // As long as the forest.
                ([("rabbit", Words[4].Sentence)], Wood(1.3f, 0, Mood.Night,
                    LongFlute(),
                    Friend("mouse", -770, Pose.Mouth, 1, -430).FacingRight(),
                    Friend("🐦", -180, Pose.Cheer, .7f, -95).Floating().Bobs(0, 60, .5f),
                    Friend("red bird", 180, Pose.Cheer, .7f, -95).Floating().Bobs(0, 60, .9f),
                    Friend("🐦", 540, Pose.Cheer, .7f, -95).Floating().Bobs(0, 60, 1.3f))));
    }

    /// <summary>
    /// The tube reaches from -610 to 870 and its upper edge lies at -90, which is why the birds in
    /// V5 stand at -95 and the mouse blows from -770. The holes come last, or the tube would cover
    /// them.
    /// </summary>
    static Node LongFlute() => AsOne(
    [
        Box(130, -150, 1480, 120, 56, "#FFB26B", "#E8823F"),
        Box(-600, -150, 90, 134, 30, "#F0685F", "#C23F4C"),
        Box(700, -150, 110, 138, 30, "#F0685F", "#C23F4C"),
        .. SideBySide(7, 150).Select(x => Oval(x + 60, -140, 62, 48, "#7A3B20")),
    ]);

    // It comes through the swing.
    static Node TooHeavy() => Wood(1.5f, 0, Mood.Day,
        Cord("#FFF3D6", 10, new(-330, 600), new(-330, 130)),
        Cord("#FFF3D6", 10, new(330, 600), new(330, 200)),
        Plays("panda", 0, 1.4f, Foot).Feels(Feeling.Surprised),
        Box(-640, -390, 330, 50, 18, "#D9965F", "#9A6040").Turned(-14),
        Box(640, -390, 330, 50, 18, "#D9965F", "#9A6040").Turned(20),
        Pic("💥", -400, -300, 230).Floating().Comes(.2f).Leaves(1.4f),
        Pic("💥", 400, -300, 230).Floating().Comes(.2f).Leaves(1.4f));

    static Node Camp(float zoom, float x, Mood mood, params IEnumerable<IPiece?> with) => View(new(Place.CampSite, mood), zoom, x, 40, with);

    public Node V7()
    {
        // Kept in variables because each is used twice: as a piece of the page and as the one that
        // Instead refers to. A second call of Friend would be another node. The bear is one node
        // with tent and snores, so all three are replaced together.
        Node mei = Friend("mei", -620, Pose.Shrug, 1.05f, Foot), fox = Friend("fox", -620, Pose.Shrug, 1.05f, Foot),
            bear = AsOne(Near("orange tent", -600, -130, 760), Friend("bear", -560, Pose.Sleep, .9f, -410), Pic("💤", -420, -60, 150).Floating());
        // The name given to Found must be the answer of its question. The sentences under After
        // are the praise without its "Yes!", so a change to one belongs in the other too.
        return AskOnPages(Place.CampSite, "snail",
            new("It's small, and it has a long stick.", "violin", Camp(1.3f, 0, Mood.Evening, mei, Tool("drum", 690),
                Found("violin", 60, 480, new Instead { of = mei }, Plays("mei", 60, 1.25f, Foot), Friend("snail", -480, Pose.Dance, .9f, Foot))), "Yes! Mei puts the violin on her shoulder."),
            new("Fox plays it, and we all sing.", "guitar", Camp(1.5f, 200, Mood.Evening, fox, Tool("trumpet", 700),
                Found("guitar", 60, 520, new Instead { of = fox }, Plays("fox", 60, 1.2f, Foot), Friend("rabbit", -420, Pose.Sing, .9f, Foot), Friend("pip", -760, Pose.Sing, .9f, Foot))), "Yes! This red guitar is Fox's."),
            // One of them can't.
            new("I look like a pencil, and I can sing.", "flute", Camp(1.4f, -200, Mood.Night, Spot("pencil", "✏️", -620, -230, 420, thing => thing), Tool("guitar", 690),
                Found("flute", 60, 480, Plays("mouse", 60, 1.4f, Foot))), "Yes! Blow, Mouse! It's a flute."),
            new("Wake up, Bear! Wake up, everybody!", "trumpet", Camp(1.3f, 0, Mood.Day, bear, Tool("violin", 720),
                Found("trumpet", 180, 460, new Instead { of = bear }, Friend("bear", -560, Pose.Jump, 1, -330).Feels(Feeling.Surprised).Bobs(0, 190, .2f), Plays("zarir", 180, 1.1f, Foot))), "Yes! Good morning! The trumpet is loud!"))
            .After(
                ([("snail", "This red guitar is Fox's.")], Camp(1.5f, 470, Mood.Evening,
                    Friend("rabbit", 720, Pose.Sing, .9f, -330),
                    Friend("pip", 420, Pose.Sing, 1, -400),
                    Plays("fox", -260, 1.5f, -500))),
                ([("snail", "Mei puts the violin on her shoulder.")], Camp(1.8f, -260, Mood.Night,
                    Pic("🌕", -560, 280, 300).Floating(),
                    Plays("mei", 60, 1.9f, -800),
                    Note(560, 330, .4f, 200))),
                // The tent flies off, and he lies there.
                ([("snail", "Good morning! The trumpet is loud!")], Camp(1.5f, -470, Mood.Day,
                    Friend("bear", 420, Pose.SleepInBed, 1, -380).Does(Pose.Ears, 1.2f).Feels(Feeling.Surprised, 1.2f),
                    Near("orange tent", 420, -90, 900).Moves(520, 900, .8f, .9f).Turns(-40, .8f, .9f),
                    Plays("zarir", -540, 1.4f, -560).FacingRight(),
                    Pic("💨", -60, 60, 260).Mirrored().Floating().Comes(.5f).Leaves(1.8f))),
                // Even a snake comes out of its basket and dances.
                ([("snail", "Blow, Mouse! It's a flute.")], Camp(1.7f, 0, Mood.Evening,
                    Plays("mouse", -360, 2, -620).FacingRight(),
                    Friend("🐍", 480, Pose.Cheer, .9f, -170).Floating().Wobbles(8, .3f, .4f).Wobbles(8, 1.6f, .4f),
                    Pic("🧺", 480, -240, 470))));
    }
}
