/*
 * Holds the lesson about packing a suitcase: its cover, places, hosts, words and phrases, and the
 * V methods that build its scenes. Paint registers the pictures that are put together from several
 * others, and the scenes then ask for them by name as they do for an emoji. Most V methods fill a
 * part with data, or give By a part and a lambda that draws the pages. The names of the words tie
 * it together: the answers, the cards and PictureOf all use them, so a word that is renamed has to
 * be renamed there too. Small helpers such as Packed, Checked and InFlipFlops keep things alike
 * from scene to scene.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Pip packs for the sea, and the suitcase is as heavy as a fridge. At the airport it sneezes.</summary>
public sealed partial class C10_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pack your suitcase!", "🧳");

    /// <summary>
    /// One place for each of V1 to V9, in that order. The fourth, fifth, sixth and seventh are the
    /// same places that V4, V5, V6 and V7 name themselves, so a change here needs a look there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Airport,
        Place.Bedroom,
        Place.Street,
        Place.Bedroom,
        Place.Street,
        Place.Beach,
        Place.Airport,
        Place.Beach,
    ];

    /// <summary>
    /// In the same order as Places and just as long. The fourth is the grandma whom V4 names for
    /// its questions, and the sixth is the driver, since V6 begins with the taxi at the door.
    /// </summary>
    public override string[] Hosts => ["pip", "mum", "pip", "grandma", "pip", Driver, "pip", "pip", "owl"];

    /// <summary>
    /// These are emoji and can be drawn as they are. The names further down, such as Charger and
    /// Guidebook, only become pictures through Paint.
    /// </summary>
    const string Toothbrush = "🪥", SunHat = "👒", Snorkel = "🤿";

    /// <summary>
    /// The order counts. V2 takes the first six, and its second row of pages has no names in it,
    /// only the same order: toothbrush, sun hat, snorkel, flip-flops, charger, guidebook. "pack"
    /// and "forget" stand last and have no sentences, so they must stay outside those six. V4 asks
    /// for them.
    /// </summary>
    public override Word[] Words =>
    [
        new("toothbrush", Toothbrush, "This cleans my teeth, up and down.", "I open my mouth, and it dances inside. What is it?"),
        new("sun hat", SunHat, "It gives your face a little shade.", "I wear it on my head, and my nose is in the shade."),
        new("snorkel", Snorkel, "One end is in your mouth, and the other is above the water.", "How can I breathe and look at fish?"),
        new("flip-flops", FlipFlops, "They go flip, flop, flip, flop.", "They're shoes, but you can see your toes!"),
        new("charger", Charger, "My phone drinks from it at night.", "My phone's battery is flat. What does it need?"),
        new("guidebook", Guidebook, "It knows every street and every beach.", "Where's the best ice cream? Where can I read about it?"),
        new("pack", Pack),
        new("forget", Forget),
    ];

    /// <summary>
    /// The second phrase is a pair, because it brings the name of a picture with it; the others are
    /// text alone.
    /// </summary>
    public override Phrase[] Phrases => ["I'm going to need my sun hat.", ("Don't forget your passport!", "passport"), "Have you got everything?"];

    public override Phrase[] Tale => ["Pip is going to fly to the sea and packs and packs.", "At the airport the suitcase sneezes: Fox is inside."];

    /// <summary>
    /// Pack and Forget are word and picture name at once. FlipFlops isn't: the picture is called
    /// "pair of flip-flops", while the word and the answers say "flip-flops". Use the constant for
    /// drawing and the word for answers, or the lookup misses.
    /// </summary>
    const string Driver = "🧔🏻‍♂️", Pack = "pack", Forget = "forget", Charger = "charger", Guidebook = "guidebook",
        FlipFlops = "pair of flip-flops";

    // As blue as when it is closed.
    static readonly string Open = Dyed("open-suitcase", "#5FA0F0");

    /// <summary>
    /// The runtime calls this by itself when the assembly is first used, before any scene can ask
    /// for a picture. For that it has to stay static, without parameters or a result, and visible
    /// within the assembly. Each picture is handed over as a lambda, so registering it doesn't yet
    /// draw anything.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // It uses the dyed suitcase from Open, so the word card shows the same one as the scenes.
        Sprite.Paint(Pack, () => [Pic(Open, 0, -90, 560), Pic("👕", 60, 170, 270), Pic("👇🏻", -190, 200, 190)]);
        // The bag has the same middle as the thought bubble, 165 and 165, and has to move together
        // with it.
        Sprite.Paint(Forget, () =>
        [
            Pic("🤦🏻‍♂️", -60, -70, 470),
            Pill("thought", 165, 165, 270, 250, "#9CC8F5"),
            Pic("🎒", 165, 165, 210),
        ]);
        // What is inside With counts from the middle of the phone, not of the picture. The lids at
        // -34 and 34 therefore sit evenly on the screen, and the whole face comes along when the
        // phone is moved.
        Sprite.Paint(Charger, () =>
        [
            // A small phone at the end of its cable drinks with closed eyes.
            Pic("🔌", -60, -20, 560),
            Flat("phone", 196, 80, 170, 260, "#2C3352", 30).With(Flat("screen", 0, 4, 142, 222, "#8CE8A0", 16), Pic("⚡", 0, 62, 80),
                Lid(-34), Lid(34), Stroke("M -18 0 Q 0 18 18 0", 8, "#2C3352").At(0, -60)),
        ]);
        // V9 lets Panda hold this picture by its name, so the text has to stay the same in both
        // places.
        Sprite.Paint("two tickets", () => [Pic("🎫", -130, 60, 380).Turned(14), Pic("🎫", 130, -30, 380).Turned(-14)]);
        // The third number of each spot is both its width and its height, which makes it round. V4
        // lays the picture on Fox's face.
        Sprite.Paint("chocolate on teeth", () => new[] { (-150, 20, 120), (-40, -30, 130), (80, 10, 140), (190, 50, 90) }.Select(at => Oval(at.Item1, at.Item2, at.Item3, at.Item3, "#7A4A2A", "#5B3420")));
        // The emoji is a single one, so a pair takes two of them, set apart to both sides of the
        // middle.
        Sprite.Paint(FlipFlops, () => [Pic("🩴", -125, 40, 500), Pic("🩴", 135, -50, 500)]);
        // Listed from back to front. The pages reach to 24 + 225 = 249 on the right and the cover
        // only to 225, so a strip of 24 looks out as paper. The spine, from -225 to -175, ends
        // flush with the left edge of the cover.
        Sprite.Paint(Guidebook, () =>
        [
            Flat("pages", 24, -14, 450, 560, "#E6ECF5", 26),
            Flat("cover", 0, 0, 450, 570, "#2F7FE0", 26),
            Flat("spine", -200, 0, 50, 570, "#1F5DB0", 20),
            Pill("sun", 40, 60, 320, 320, "#FFE27A"),
            Pic("🌴", 40, 40, 300),
            Flat("title", 30, -200, 300, 56, Color.White, 16),
        ]);
    }

    /// <summary>
    /// Each lid is 36 wide, so at -34 and 34 there are 32 left between the two eyes. The height is
    /// fixed, which keeps them level.
    /// </summary>
    static Node Lid(float x) => Stroke("M -18 0 Q 0 16 18 0", 8, "#2C3352").At(x, -16);

    /// <summary>An open suitcase with something in it: its front comes before them.</summary>
    static Node Packed(float x, float y, float size, params IEnumerable<Node> inside) => AsOne(
    [
        Pic(Open, x, y, size),
        .. inside,
        Group("front", x, y - size * .33f, size, size * .34f, new Mask(), Pic(Open, 0, size * .33f, size)),
    ]);

    /// <summary>Bare feet in flip-flops.</summary>
    static Node InFlipFlops(Node who, float x, float size) => AsOne(
        Stretched("🩴", x - 62 * size, Ground + 4, 120 * size, 110 * size), Stretched("🩴", x + 62 * size, Ground + 4, 120 * size, 110 * size), who.Wears(Clothes.Barefoot));

    /// <summary>The beach close to the eye, for pages of which only the upper part is seen.</summary>
    static Node Sand() => Oval(0, -380, 2600, 700, "#FFE9B8", "#F3CF8C");

    /// <summary>A closed suitcase, in which there is room for a fox.</summary>
    static Node Suitcase(float x, float size = 460, float y = -130) => Pic("🧳", x, y, size);

    /// <summary>The same at the airport. Something orange sticks out of it.</summary>
    static Node Checked(float x, float size = 460, float y = -130) => Group("suitcase", x, y, 0, 0,
        Group("tail", size * .38f, -size * .1f, 90, 280, new Mask(), Friend("fox", 282, Pose.Stand, 1.3f, -305).FacingRight()).Mirrored().Sized(size / 460).Wobbles(14, .3f, 3),
        Pic("🧳", 0, 0, size));

    /// <summary>
    /// Each entry is what is said and the page for it. Later pieces lie in front of earlier ones:
    /// the hat and the snorkel come before the suitcase in the list, so they drop behind its front.
    /// Steps follow on each other by their times: the hat rises from .6 for .6 and falls at 1.2.
    /// Packed does it with a second suitcase in a mask. At size 720 the mask lies 237.6 lower and
    /// the picture in it 237.6 higher, so both suitcases coincide and only the front edge is drawn
    /// over the fox.
    /// </summary>
    public Node V1() => By(new C10_L03_V1(), () => Story(
        ([("pip happy", "Tomorrow I'm going to fly to the sea!")],
            Page(Place.Bedroom, Pic(Open, 340, -150, 560), Friend("pip", -330, Pose.Jump, 1.3f))),
        ([("pip", "I'm going to need my sun hat. And my snorkel!")],
            Page(Place.Bedroom,
                Pic(SunHat, -120, 60, 230).Moves(300, 190, .6f, .6f).Moves(300, -90, 1.2f, .4f),
                Pic(Snorkel, -300, 60, 230).Moves(420, 230, 1.7f, .7f).Moves(420, -80, 2.4f, .4f),
                Pic(Open, 360, -150, 580),
                Friend("pip", -380, Pose.Cheer, 1.3f))),
        ([("mum", "Don't forget your toothbrush!")],
            View(Place.Bathroom, Mood.Day, 1.3f, Friend("mum", -330, Pose.Hold, 1.4f, holds: Toothbrush), Friend("pip", 390, Pose.Mouth, 1.5f)).Bare(Furnishing.Bath)),
        ([("pip happy", "Flip-flops, a guidebook, the charger …")],
            Page(Place.Bedroom,
                Packed(300, -130, 700,
                    Pic("👕", 130, -170, 330),
                    Pic("👖", 470, -170, 330),
                    Pic(FlipFlops, 160, -100, 290).Comes(.3f),
                    Pic(Guidebook, 310, -80, 320).Comes(1.1f),
                    Pic(Charger, 470, -90, 290).Comes(2)).Sized(1.25f).At(-115, 92),
                Friend("pip", -520, Pose.PointUp, 1.4f))),
        ([("fox sad", "Are you going to need a fox, too?")],
            Page(Place.Bedroom, Mood.Evening,
                Pic("🚪", -620, -60, 620),
                Friend("fox", -400, Pose.Stand, 1.2f),
                Friend("pip", 220, Pose.Carry, 1.2f, holds: "👚"),
                Pic(Open, 660, -190, 460))),
        ([("pip laughs", "There's no room for a fox!")],
            Page(Place.Bedroom, Mood.Evening,
                Pic("chest-of-drawers", -560, -140, 460),
                Friend("pip", -260, Pose.Point, 1.2f).Looks(-8),
                Friend("fox", 700, Pose.Crawl, 1.1f).Moves(440, -250, .5f, 1.4f).Feels(Feeling.Happy),
                Pic(Open, 380, -215, 600))),
        ([("pip effort", "Why won't it close? I only packed small things!")],
            Page(Place.Bedroom, Mood.Night,
                Suitcase(60, 560, -150).Turns(4, .3f, .3f).Turns(-4, .9f, .3f).Turns(4, 1.5f, .3f),
                Pic("🩱", 330, -120, 150),
                Friend("pip", 60, Pose.Jump, .8f, 60))),
        ([("mum", "Have you got everything?")],
            Page(Place.Airport,
                Friend("mum", -420, Pose.Think, 1.2f),
                Friend("pip", 20, Pose.Cheer, 1.1f),
                Checked(420, 480))),
        ([("dad effort", "This suitcase is as heavy as a fridge!")],
            Page(Place.Airport,
                Checked(-260, 500),
                Friend("dad", 200, Pose.Push, 1.2f).AtIt(),
                new DelayObjectListC10_L03 { anim_interval = [.6f, .4f, .5f], _repeatCount = 2 }.Turns(
                    Pic("💦", 330, 330, 130),
                    Pic("💦", 400, 260, 150),
                    Pic("💦", 300, 380, 110)),
                Friend("pip", 700, Pose.Point, 1.05f))),
        ([("fox sneezes", "Achoo!")],
            View(Place.Airport, 1.4f, -300, 60,
                Flat("scales", 60, -310, 620, 60, "#8CA0C4", 20),
                // Who can say how heavy a sneeze is?
                Flat("display", 60, 420, 330, 130, "#2C3352", 30),
                new AnimateObjectListC10_L03 { anim_interval = .35f, isOneplay = true }.Turns(
                    new[] { "29 kg", "3 kg", "99 kg", "?? kg" }.Select(weight => Text(weight, 76, 60, 420, 320, color: "#7CFF9A", weight: 800))),
                Checked(60, 500, -70).Moves(60, 90, .2f, .25f).Moves(60, -70, .5f, .25f).Turns(10, .2f, .2f).Turns(0, .6f, .2f),
                Friend("mum", -620, Pose.Shoulders, 1.1f).Feels(Feeling.Surprised),
                Friend("dad", 620, Pose.Shoulders, 1.1f).Feels(Feeling.Surprised))),
        ([("pip surprised", "I didn't pack a sneeze!")],
            Page(Place.Airport, Friend("pip", -330, Pose.Head, 1.4f), Checked(400, 540).Turns(5, .5f, .3f).Turns(-5, 1.1f, .3f))),
        ([("fox happy", "No, but you packed me!")],
            Page(Place.Airport,
                Packed(120, -130, 720, Friend("fox", 120, Pose.Cheer, 1, -300, wears: SunHat).Behind(Pic(Snorkel, 0, 0, 0), .02f, .62f).Meant()),
                Pic(FlipFlops, 470, -330, 170),
                Friend("pip", -460, Pose.Laugh, 1.2f),
                Friend("mum", 730, Pose.Laugh, 1.05f)))));

    /// <summary>
    /// The first row of pages is chosen by the text of the word, so it follows Words by itself. Its
    /// last case takes whatever is left, which is the guidebook now; another word among the first
    /// six would get Dad's page too, unless it has a case of its own. The second row depends on the
    /// order alone. The two pages at the end, passport and towel, belong to none of the six words.
    /// </summary>
    public Node V2() => TellAndAsk(Words[..6], [.. Words[..6].Select(w => w.Text switch
    {
        "toothbrush" => Page(Place.Bathroom, Friend("pip", 170, Pose.BrushTeeth, .95f), Pic(Toothbrush, -150, -95, 430).Floating().Turned(-38)),
        "sun hat" => Page(Place.Beach,
            Pic("☀️", 290, 50, 220),
            Friend("pip", 30, Pose.Stand, 1).Wears(SunHat, 1.1f),
            Pic(SunHat, 40, 460, 220).Moves(35, 190, .2f, .9f).Leaves(1.1f)),
        "snorkel" => Page(Place.Sea, Flat("water", 0, -330, 2600, 600, "#4FB1EC", 0),
            Friend("pip", 80, Pose.Swim, .95f, -210).Behind(Pic(Snorkel, 0, 0, 0), .02f, .8f),
            Pic("🐠", -420, -300, 200).Moves(-160, -270, .2f, 1.6f)),
        "flip-flops" => Page(Place.Beach,
            InFlipFlops(Friend("fox", 0, Pose.Cheer, .9f), 0, .9f),
            Pic(FlipFlops, 250, -220, 260).Wobbles(12, .1f)),
        "charger" => Page(Place.Bedroom, Mood.Night,
            Big(Charger, 60, -60, 600)),
        _ => Page(Place.Street, Friend("dad", -110, Pose.Read, .72f), Big(Guidebook, 210, -120, 370)),
    })],
    [
        // Everything has been used for something else.
        Page(Place.Beach, Pic(Toothbrush, -20, 0, 760).Floating().Turned(-30), Friend("🐊", 700, Pose.Cheer, 1.1f).Moves(420, Ground, .3f, .9f)),
        View(Place.Beach, Mood.Day, 1.3f, Pic(SunHat, 0, -100, 660), Friend("🐥", 0, Pose.Sleep, .9f, 5), Pic("☀️", -260, 360, 260).Wobbles(12, .4f)),
        View(Place.Bathroom, Mood.Day, 1.3f, Bath(0, -200, 1400, Friend("pip", -80, Pose.Cheer, 1.5f, -420).Behind(Pic(Snorkel, 0, 0, 0), .02f, .8f), Pic("rubber-duck", 370, 60, 260).Bobs(0, 50, .4f))).Bare(Furnishing.Bath),
        View(Place.Street, Mood.Evening, 1.3f, Pic(FlipFlops, 0, -110, 620).Wobbles(10, .2f).Wobbles(10, .9f), Friend("🐧", 640, Pose.Laugh, 1, -400).Moves(430, -400, .3f, .8f)),
        View(Place.Bedroom, Mood.Night, 1.3f, Pic(Charger, 0, -60, 760), Pic("💤", 400, 100, 230).Comes(.4f)).Bare(),
        View(Place.Island, Mood.Day, 1.3f, Pic(Guidebook, 0, -90, 620), Pic("🍦", 0, 700, 330).Moves(0, 270, .3f, .6f), Friend("dad", 700, Pose.Cheer, .85f, -400).Moves(470, -400, .8f, .5f)),
    ],
    [Page(Place.Airport, Pic("passport", 0, -40, 620)), Page(Place.Island, Pic("towel", 0, -90, 640))]);

    /// <summary>
    /// Everything about a section stands in one row of the tour: who speaks, the lines, where the
    /// picture is looked at and how closely, and who stands before it. The lists that the part
    /// needs are all taken from these rows, so they can't get out of step. The first row has to be
    /// the title, since the part goes on from section 0 without a button and doesn't set a view for
    /// it.
    /// </summary>
    public Node V3()
    {
        (string Who, string[] Lines, float X, float Y, float Zoom, Node Teller)[] tour =
        [
            ("mum", ["Pip's room, one hour before the flight!"], 0, 0, 1, Friend("mum", 120, Pose.Head, 1.1f).Feels(Feeling.Surprised)),
            ("mum",
                ["Is there a bed under all this?", "I can see one foot. Good morning, Pip!"],
                -560, -120, 1.9f,
                Friend("mum", 650, Pose.Think, 1.25f).Feels(Feeling.Surprised)),
            ("pip", ["My sun hat is on the lamp.", "So the lamp is on holiday, too."], -120, 120, 1.9f, Friend("pip", -560, Pose.PointUp, 1.9f, -560)),
            ("pip", ["My snorkel is in the fish bowl.", "The fish wanted to look outside."], 240, -40, 2.1f, Friend("pip", -600, Pose.Point, 1.9f, -560)),
            ("mum",
                ["The guidebook is under the table leg.", "Without it, the table falls over."],
                340, -240, 2.4f,
                Friend("mum", -660, Pose.Point, 1.6f, -560)),
            ("pip",
                ["Don't forget your passport, says Mum.", "I didn't forget it. I'm sitting on it!"],
                700, -80, 1.6f,
                Friend("pip", 384, Pose.Sit, 1.35f, -210)),
        ];
        var part = new C10_L3_V3
        {
            count = [.. tour.Select(t => t.Lines.Length)],
            state = [.. tour.Select(t => ViewOf(t.X, t.Y, t.Zoom))],
            contentList = [.. tour.SelectMany(t => t.Lines)],
            clipList = [.. tour.Select(t => Spoken(string.Join(' ', t.Lines), t.Who))],
        };
        // Each line stays for its share of the clip, measured in letters. "My sun hat is on the
        // lamp." has 26 and the line after it 31, so of a clip of 5.7 seconds they get 2.6 and
        // 3.1. A single line gets the whole clip. It is set after the part is made because it
        // reads the clips from it, and each of them has to be there: a null would throw.
        part.time = [.. tour.SelectMany((t, i) => t.Lines.Select(line => part.clipList[i]!.Length * line.Length / t.Lines.Sum(l => l.Length)))];
        // The positions belong to those in the tour. The hat hangs at -120, 165, for instance, and
        // its section looks at -120, 120. Whoever moves a thing has to move the view as well. The
        // order is the depth: the clothes come after the bed and the duvet to lie on them, and the
        // table comes after the guidebook.
        Node[] room =
        [
            // A bed below all the clothes, and one foot.
            Pic("🛏️", -610, -190, 660),
            Pic("🐥", -740, -70, 190),
            AsOne(Pill("leg", -380, -130, 110, 34, "#FF9F2E"), Pill("toe", -322, -110, 64, 28, "#FFB04F").Turned(35), Pill("toe", -322, -150, 64, 28, "#FFB04F").Turned(-35), Pill("toe", -310, -130, 64, 28, "#FFB04F")),
            Duvet(-555, -150, 400, 150, Color.Purple),
            .. new (Sprite What, float X, float Y, float Turn)[] { ("👖", -690, -80, 80), ("👚", -600, -70, 25), ("🧣", -450, -85, -20), ("🩳", -540, -50, 100), ("👕", -610, -5, -15), ("🧦", -500, 10, 50), ("👗", -555, 50, 160) }
                .Select(thing => Pic(thing.What, thing.X, thing.Y, 200).Turned(thing.Turn)),
            Pic("lamp", -120, -80, 430),
            Pic(SunHat, -120, 165, 210).Turned(10),
            // One leg is too short: it stands on the guidebook.
            Cut("M -135 34 H 135 L 105 -26 H -105 Z", 8, "#3D8FF0", "#2F7FE0").At(390, -330),
            Box(390, -374, 268, 22, 6, "#FFFDF5", "#E6ECF5"), Box(390, -387, 274, 10, 4, "#1F5DB0", "#1F5DB0"),
            Oval(346, -333, 110, 38, "#FFE27A", "#FFD24D"), Stretched("🌴", 346, -330, 80, 38),
            Table(270, -330, 420, 260),
            Pic("goldfish-bowl", 240, 45, 230),
            Pic(Snorkel, 290, 130, 130),
            Pic("🚪", 790, -40, 580),
            Pic("🧳", 600, -230, 260),
            Pic(FlipFlops, 20, -390, 120),
            Pic(Toothbrush, 160, -400, 110).Turned(-60),
        ];
        // The part looks for "BG" and "sections" by name, and takes the child with the number of
        // the section, so names and order must stay. The first teller is there from the start and
        // the others come later. Number 5 is the row with the passport: a row put in before it
        // means changing that number. The targets of the views are added to the scene too, since
        // the part shows the picture by way of them.
        return Scene(part,
        [
            new Node("BG") { With = { new Backdrop(Place.Bedroom), room } }.Fill(),
            Group("sections", 0, 0,
                World.Width, World.Height,
                tour.Select((t, i) => i == 0 ? Before(t.Teller) : Later(i == 5 ? Before(
                    // Flat, and wider than she is.
                    Stretched("passport", 384, -80, 640, 110),
                    t.Teller) : Before(t.Teller)))),
            .. part.state.Select(view => view.target),
        ]);

        // Makes exactly one child for each section, even when two things stand in it. Without the
        // group, the passport and Pip would count as two, and the part would find only one of them
        // under number 5. It is as large as the world and in its middle, so positions inside mean
        // the same as outside.
        static Node Before(params IEnumerable<Node> who) => Group("section", 0, 0, World.Width, World.Height, who);
    }

    /// <summary>
    /// Eight things lie about the room and go into one suitcase. PutAway builds the scene, and
    /// afterwards each thing gets its own jump, for which the finished nodes are needed.
    /// </summary>
    public Node V5()
    {
        // The numbers at the end are the place and the size inside the suitcase, counted from its
        // middle: four things in an upper row near 100 and four in a lower one near -130. The
        // names come back in the loop below, where the nodes are found by them.
        Loose[] things =
        [
            new("snorkel", PictureOf("snorkel"), "The fish are going to like this.", -270, 100, 270),
            new("flip-flops", PictureOf("flip-flops"), "Two of them. One for each foot!", -90, 110, 250),
            new("sun hat", PictureOf("sun hat"), "It goes on top, or it'll be flat.", 95, 100, 270),
            new("toothbrush", PictureOf("toothbrush"), "I'm going to need it after the ice cream.", 270, 110, 250),
            new("charger", PictureOf("charger"), "Good. The phone can come, too.", -290, -130, 260),
            new("guidebook", PictureOf("guidebook"), "I'm going to read it on the plane.", -95, -130, 250),
            new("passport", "passport", "Without it nobody flies.", 90, -130, 240),
            new("teddy", "🧸", "Teddy is going to come, too!", 280, -110, 290),
        ];
        // Kept in a variable because it is needed twice, as the goal for the things and to find
        // them in it afterwards.
        Node suitcase = Group("suitcase", 490, -110, 940, 740, Pic(Open, 0, -10, 960).Floating());
        // There are eight places to start from, as many as there are things; one more thing needs
        // one more place. They fit the furniture: those near 300 are above the plank at 168, those
        // at -5 above the table, and the rest are low down near -290.
        var scene = PutAway.Of(new introDrag8Answerpart(), Place.Bedroom,
            [("pip happy", "Help me pack! Put everything into the suitcase.",
                Page(Place.Bedroom, Pic("🧸", 240, -190, 330), Friend("pip", -240, Pose.Cheer, 1.4f), Pic(Open, 680, -200, 430)))],
            [
                // She looks over the lid.
                Friend("pip", 490, Pose.Cheer, 1.1f, -50).Meant(),
                Plank(-560, 168, 740, 36),
                Table(-560, -330, 700, 210),
            ],
            [(suitcase, things)],
            [new(-440, 308), new(-120, -290), new(-690, 300), new(-400, -300), new(-770, -5), new(-560, -5), new(-350, -5), new(-720, -290)], 250);
        // Each jumps in in its own way.
        foreach (var (i, thing) in things.Index())
        {
            // The scene has to be built first, because until then the suitcase holds nothing but
            // its picture. The name is "the " and the name of the thing, as in "the teddy".
            var lands = suitcase[$"the {thing.Name}"];
            // Multiplication and remainder come before the sum, from left to right: thing 3 jumps
            // 120 + 111 % 90 = 141 high. The first turn is -180, 0 or 180 by i % 3, so every third
            // thing goes up straight. The second turn starts at .05 + .3 = .35, just when the
            // first is over, and sets it upright again.
            lands.Bobs(0, 120 + i * 37 % 90, .05f, .3f).Turns(i % 3 * 180 - 180, .05f, .3f).Turns(0, .35f, .3f);
        }
        return scene;
    }

    /// <summary>
    /// The part plays firstAudio before the first question. It also shows a mark on a card that is
    /// taken, and does nothing on a wrong answer, so a sentence can be tried until it is right.
    /// </summary>
    public Node V6()
    {
        // It is only heard: the words lie where it would be written.
        var part = new C10_L03_V6 { firstAudio = Spoken("The taxi is here! Quick, put the words in order.") };
        // Each sentence has four pieces and none to spare, so all the cards are used. The four
        // pages after the sentences show how each one ends, in the same order: the fox looks out
        // of the suitcase, the octopus has the socks, the dog has the flip-flops and the mouse the
        // guidebook.
        return GrowingScenes.Builds(part, Place.Street,
            [
            ("Don't / forget / your / sun hat!",
                Page(Place.LivingRoom, Friend("mum", -480, Pose.Hold, 1.2f, holds: SunHat), Friend("pip", 460, Pose.Run, 1.5f), Pic(Open, 20, -180, 460), Friend("fox", 20, Pose.Sleep, .6f, -200).Meant())),
            ("Have / we / got / enough socks?",
                Page(Place.Garden,
                [
                    AsOne(Cord("#FFF1C9", 14, new(-960, 330), new(130, 300), new(960, 330)), Friend("pip", -560, Pose.Think, 1.5f)),
                    .. SideBySide(3, 330).Select(x => Pic("🧦", 130 + x, 110, 400)),
                ])),
            ("<by=fox>Where / are / my / flip-flops?",
                Page(Place.Beach, Sand(), Friend("fox", -460, Pose.Think, 1.25f), Pic("🐕", 480, -150, 520), Pic(FlipFlops, 280, -130, 230), Friend("🦀", -40, Pose.Cheer, .9f))),
            ("She / is packing / her / guidebook.",
                Page(Place.Bedroom, Mood.Evening, Friend("pip", -460, Pose.Carry, 1.5f, holds: Guidebook), Pic(Open, 250, -110, 660), Friend("mouse", 760, Pose.Crawl, 1.3f), Pic("🧸", -60, -250, 230))),
            ],
            Page(Place.LivingRoom, Friend("mum", -480, Pose.Wave, 1.2f), Friend("pip", 460, Pose.Cheer, 1.5f, wears: SunHat), Packed(20, -160, 560, Friend("fox", 20, Pose.Wave, .75f, -290).Meant())),
            Page(Place.Garden, Friend("pip", -520, Pose.Head, 1.5f), Friend("🐙", 340, Pose.Cheer, 1.8f), Pic("🧦", 100, -250, 280), Pic("🧦", 580, -250, 280)),
            Page(Place.Beach, Sand(), Friend("fox", -560, Pose.Run, 1.25f).FacingRight(), Friend("🐕", 430, Pose.Run, 1.5f), Pic(FlipFlops, 660, -40, 260)),
            Page(Place.Bedroom, Mood.Evening, Friend("pip", -460, Pose.Clap, 1.5f), Packed(300, -110, 760, Friend("mouse", 300, Pose.Hold, 1.4f, -260, holds: Guidebook).Meant())));
    }

    /// <summary>
    /// Five questions on one beach, each with a waiting Pip and a helped one. The number of the
    /// question joins all the lists here: the questions in Knows, the pips, the landscapes, and the
    /// number that each thing gets in Lies. A question that is moved has to be moved in all of
    /// them.
    /// </summary>
    public Node V7()
    {
        // Pip has the same place and size before and after, so she doesn't jump when one picture
        // takes over from the other.
        const float Stands = -130, Near = 1.6f;
        (string Name, Sprite Picture)[] things =
        [
            ("sun hat", PictureOf("sun hat")),
            ("flip-flops", PictureOf("flip-flops")),
            ("snorkel", PictureOf("snorkel")),
            ("towel", "towel"),
            ("toothbrush", PictureOf("toothbrush")),
        ];
        // This part answers the first question by itself, half a second after its clip has ended,
        // with the card at index 1.
        var part = new C10_L03_V7();
        // First the things with their pictures, then for each question what Pip says, the name of
        // the right thing, and her words for right and for wrong. The right name has to be among
        // the things, spelled the same.
        part.Knows([.. things.Select(t => (t.Name, (Sprite?)t.Picture))],
            ("The sand is too hot for my feet!", "flip-flops", "Ah! Much better.", "That doesn't go on my feet."),
            ("I want to see the fish down there.", "snorkel", "Look, a fish with my nose!", "I still can't see the fish!"),
            ("I was in the water, and now I'm wet.", "towel", "Warm and dry again.", "I'm still wet!"),
            ("It's twelve o'clock, and the sun is so strong.", "sun hat", "Now my head is in the shade.", "My head is still hot."),
            ("Bedtime! There's sand between my teeth.", "toothbrush", "I brushed a small beach away.", "Please don't put that in my mouth!"));
        // How Pip waits, and how it helps her: only she says what she wants.
        (Node Wants, Node Has)[] pips =
        [
            (Pip(Pose.Shrug).Feels(Feeling.Worried), InFlipFlops(Pip(Pose.Cheer), Stands, Near)),
            (InPool(Pip(Pose.Bow).Feels(Feeling.Worried)), AsOne(InPool(Pip(Pose.Wave).Behind(Pic(Snorkel, 0, 0, 0), .02f, .8f)), Pic("🐠", 60, -315, 220).Moves(160, 120, .1f, 1))),
            (Pip(Pose.Shoulders).Feels(Feeling.Worried),
                Friend("pip", Stands, Pose.Hold, Near, holds: "towel").Wears(Clothes.Barefoot).Feels(Feeling.Happy)),
            (Pip(Pose.Think).Feels(Feeling.Worried), AsOne(Sun(), Friend("pip", Stands, Pose.Cheer, Near, wears: SunHat).Wears(Clothes.Barefoot))),
            (Pip(Pose.Shrug).Feels(Feeling.Worried), AsOne(Pip(Pose.BrushTeeth), Pic("🫧", 190, 260, 260).Comes(.2f))),
        ];
        // In the bathroom lie things for the bathroom.
        Node Lies(string name, float x, Sprite picture, int asked, Sprite? atNight = null) => Playing(name, x, -210, 270, 300,
            atNight is null ? Pic(picture, x, -210, 318) : WithEachQuestion(Enumerable.Range(0, 5).Select(question => Pic(question == 4 ? atNight : picture, x, -210, 318))),
            new ComesAlive { Waits = pips[asked].Wants, Does = pips[asked].Has });
        // The flip-flops have to stay second: the part clicks that card for the first question,
        // and they are its answer. The number is the question a thing answers, so the sun hat has
        // 3 and the towel 2. The last picture replaces the thing in question 4, at night: the sun
        // hat becomes a comb. The towel and the toothbrush suit a bathroom and stay as they are.
        part.cardTransList =
        [
            Lies("sun hat", -810, SunHat, 3, "🪮"),
            Lies("flip-flops", 265, FlipFlops, 0, "🧼"),
            Lies("snorkel", -520, Snorkel, 1, "hair-dryer"),
            Lies("towel", 535, "towel", 2),
            Lies("toothbrush", 800, Toothbrush, 4),
        ];
        // The waves bring them elsewhere each time.
        float[] places = [-810, -520, 265, 535, 800];
        // Two steps further with each question, modulo 5: the flip-flops, i = 1, lie at -520, 535,
        // -810, 265 and 800. As 2 and 5 have no common divisor, each thing gets to all five
        // places, and as i differs, no two things share one. Only x changes; the height is kept.
        foreach (var (i, thing) in part.cardTransList.Index())
            thing.Add(new MovesWithQuestions { At = [.. pips.Select((_, question) => (Vector2?)new Vector2(places[(i + question * 2) % 5], thing.Position.Y))] });
        // The cards come last and so lie in front of Pip and the landscape. The nodes in pips are
        // the same ones that the cards hold as Waits and Does, so they must be put into the scene
        // from that list and not be made anew. The helped Pip is marked with Later, and only the
        // waiting one is there at first.
        return On(Place.Beach, Scene(part,
        [
            // A day by the sea, from the hot sand to the bathroom.
            WithEachQuestion(Landscape(Place.Beach, 1.3f), Landscape(Place.Island, 1.2f), Landscape(new(Place.Beach, Mood.Evening), 1.5f, -300, 60), Landscape(Place.ShipDeck, 1.2f), Landscape(new(Place.Bathroom, Mood.Night), 1.2f)),
            Seen(pips.Select(p => AsOne(p.Wants, Later(p.Has)))),
            .. part.cardTransList,
        ]));

        // Barefoot each time, since the hot sand is the first thing she complains about.
        static Node Pip(Pose pose) => Friend("pip", Stands, pose, Near).Wears(Clothes.Barefoot);

        // Up to her ankles.
        static Node InPool(Node who) => AsOne(Oval(-110, -345, 560, 190, "#F7DFA4", "#E9C782"), Oval(-110, -335, 500, 160, "#8FD8F7", "#57BFF5"), who, Oval(-110, -350, 470, 110, "#7DD0F6", "#57BFF5"));

        static Node Sun() => Pic("☀️", 330, 260, 330);
    }

    /// <summary>
    /// Each line of the song has its page, and the pages are made in the lambda that By receives.
    /// Where somebody holds or wears a thing, Friend is called directly, because Dancer only takes
    /// a name, a place and a size.
    /// </summary>
    public Node V8()
    {
        // The usual size suits the fox. Pip is given 1.3 and Mum 1.05, so that they keep their
        // heights beside each other.
        static Node Dancer(string who, float x, float size = 1.15f) => Friend(who, x, Pose.Dance, size);
        // From Pip's room to the plane, and nearly into it.
        return By(new C10_L03_V8(), () => Song("pip,fox",
            ("Have you got everything? Yes, I think so!",
                Page(Place.Bedroom, Pic(Open, 60, -170, 520), Dancer("pip", -480, 1.3f), Dancer("fox", 560))),
            ("Zip up the suitcase, ready to go!", Page(Place.LivingRoom, Suitcase(60, 560), Friend("pip", 60, Pose.Jump, .9f, 100).Meant(), Dancer("mum", -560, 1.05f), Dancer("fox", 620))),
            ("My sun hat is ready, my snorkel is, too,",
                Page(Place.Street,
                    Pic("🚕", 60, -60, 760),
                    Friend("pip", -620, Pose.Dance, 1.3f, wears: SunHat),
                    Friend("fox", 660, Pose.Dance, 1.15f).Behind(Pic(Snorkel, 0, 0, 0), .02f, .62f))),
            ("A guidebook for me and a toothbrush for you.",
                Page(Place.Bus, Friend("pip", -360, Pose.Hold, 1.4f, holds: Guidebook), Friend("fox", 380, Pose.Hold, 1.2f, holds: Toothbrush))),
            ("Don't forget flip-flops, don't forget Mum,",
                Page(Place.Street, Mood.Evening, Pic("🚕", 330, -60, 760).Moves(560, -60, .3f, 4), Friend("mum", -480, Pose.Run, 1.1f, holds: FlipFlops).Walks(-260, .3f))),
            ("Don't forget Teddy, he wants to come!",
                Page(Place.Airport, Suitcase(-40, 480, -150), Pic("🧸", -40, 260, 380), Dancer("pip", -560, 1.3f), Dancer("fox", 560))),
            ("Have you got everything? Yes … oh no!",
                View(Place.Airport, 1.5f, 200, 60, Friend("pip", 0, Pose.Head, 1.75f, -470).Feels(Feeling.Surprised))),
            ("Where is my passport? Now I can't go!",
                Page(Place.Airport,
                    Friend("fox", -420, Pose.Shoulders, 1.2f).Feels(Feeling.Sad),
                    Friend("🐶", 380, Pose.Dance, 1.3f, holds: "passport")))));
    }
}
