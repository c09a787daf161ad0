/*
 * Builds the snowy valley where an ambulance visits four places and words are then dragged to the
 * same places. The stops array in V2 is the backbone: targets, told lines, questions, gaps and
 * those who sit where Bear isn't are made from it, in its order. When the "near" node of a target
 * shows, OpensItsPage reads the question number from the quiz part and uncovers the page with that
 * index from InTheSnow. The remaining methods are scenery that these pages share, and Found is the
 * scene in which Bear turns up.
 */
using static Kestova.Camps.Listening;

namespace Kestova.Camps;

/// <summary>While it shows, the page that belongs to the present question covers the stage.</summary>
public sealed class OpensItsPage : Component
{
    /// <summary>
    /// Has to be set before the component is first shown. Several components hold the same node, as
    /// the four targets in V2 and the three places in V3 do, so what one of them shows or hides
    /// changes for the others too.
    /// </summary>
    public Node? Pages;

    /// <summary>
    /// Relies on Pages being set and on a QuizPart somewhere above this node. A null in either
    /// place would throw here.
    /// </summary>
    protected override void OnShown()
    {
        // The page is picked before the container shows; the other way round, the page of an
        // earlier question could be seen first. The number is read anew each time and counts from
        // 0, so question 2 uncovers the third child.
        Pages!.Children.ShowOnly(Node.Above<QuizPart>()!.questionNum);
        Pages.Show();
    }

    /// <summary>
    /// Hiding, unlike showing, accepts that no pages were set and then does nothing.
    /// </summary>
    protected override void OnHidden() => Pages?.Hide();
}

// A toy ambulance looks for Bear in the snow.
public sealed partial class C4_L03
{
    // The ambulance stops at all places in the snowy valley, and each word is brought to its own.
    public Node V2()
    {
        (Mood Hour, Color Light)[] hours = [(Mood.Day, "#EEF3FF"), (Mood.Evening, "#EDEBFA"), (Mood.Evening, "#EDEBFA"), (Mood.Night, "#A3AEEA")];
        (string Word, string Place, string Line, string Asked, Vector2 Ambulance, Vector2 Gap, Node Instead)[] stops =
        [
            ("on", "hill", "The ambulance is on the hill. But where is Bear?", "the hill", new(-692, 235), new(-690, 55), Big("🐑", -500, 192, 170)),
            ("under", "bridge", "Now it's under the bridge. Bear isn't there.", "the bridge", new(-282, -95), new(-85, -60), Big("🐧", 160, -115, 200)),
            ("in", "basket", "The ambulance is in the basket! Is Bear there? No!", "the basket", new(702, -62), new(762, -232), Sitter("cat holds", 832, -140, 290)),
            ("over", "tree", "Oh! It's flying over the tree! Where are you, Bear?", "the tree", new(400, 420), new(400, 330), AsOne()),
        ];
        // Each stop is seen on a page of its own, and once more when its word lies there.
        var pages = Later(AsOne(InTheSnow())).Fill();
        // Kept in a variable because the part and the scene need the same node. It starts at the
        // point where initPos lies, so a change to one belongs in the other too.
        var ambulance = Pic(Ambulance, -790, -209, 265);
        // Problems 0 to 3 are told and 4 to 7 are asked, both in the order of stops. The doubled
        // braces leave a real {0} in the text: the first question is "Is Bear {0} the hill? Put
        // the word there!", with "on" as its word and "on,hill" as its answer, which names a card
        // and a gap. Only that question has isWritten set. Each target has an opener of its own,
        // but they share the one pages node.
        var part = new C4_L03_V2
        {
            dragMode = ITemDragDropMode.Disable,
            dragNum = stops.Length,
            answerIdxs = [0, 1, 2, 3],
            driveSeconds = 1.2f,
            ambulance = ambulance,
            initPos = Group("home", -790, -209, 0, 0),
            targets = [.. stops.Select(s => Group($"stop {s.Place}", s.Ambulance.X, s.Ambulance.Y, 0, 0, Later("near", AsOne(new OpensItsPage { Pages = pages }))))],
            problems =
            [
                .. stops.Select(s => Ask(s.Line)),
                .. stops.Select((s, i) => Heard($"Is Bear {{0}} {s.Asked}? Put the word there!", s.Word, $"{s.Word},{s.Place}", isWritten: i == 0)),
            ],
        };
        // Bear isn't next to anything, so two words are left for the last place.
        string[] cards = ["in", "on", "next to", "over", "under"];
        // The identifier is the first half of an answer such as "on,hill".
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c })];
        // Made from the same array as dragItems, so a card and its data have the same index.
        part.dragItemList = [.. cards.Select(c => DragCard(c, 220, 106, longest: 5))];
        // Comes before the lines that read part.slotItemList. The gaps keep the order of stops,
        // because the loop below pairs them by position. Each is named after its place, the second
        // half of an answer.
        PlacesFor(part, [.. stops.Select(s => Gap(s.Place, 216, 102).At(s.Gap.X, s.Gap.Y))]);
        // Where Bear isn't, somebody else is.
        foreach (var (gap, stop) in part.slotItemList.Zip(stops)) gap.Add(new Occupied { Full = Later(stop.Instead) });
        // Zip ends with the shorter list, so the 5 has to grow with the cards: a sixth card
        // without a sixth position would get no home.
        var words = Group("words", 0, 0, 0, 0, part.dragItemList.Zip(SideBySide(5, 240), (card, x) => Home(card, x - 60, -295)));
        // The words follow the places, so that a card is drawn over the gap it is brought to.
        part.asks = Later(Group("asks", 0, 0, 0, 0,
            Group("places", 0, 0, 0, 0, part.slotItemList),
            words));
        part.found = Later(Found());
        // Backgrounds and lights are made from the same array, so an index means the same hour in
        // both. Day and evening have pages painted here, while night joins the Snow flag to the
        // hour and takes the common page of the hills.
        part.hours = AsOne(hours.Select(h => Later(h.Hour switch { Mood.Day => AtNoon(), Mood.Evening => AtDusk(), _ => Page(Place.Hills, Mood.Snow | h.Hour) }))).Fill();
        part.lights = [.. hours.Select(h => h.Light)];
        var valley = AsOne(Hill(-680, -205, 880, "snowy hill"), Pic("scenery/pond snow", -70, -190, 700).Floating(), Pic("scenery/stone bridge", -80, 36, 860), Pic("scenery/fir snow", 400, -8, 490));
        part.landscape = [valley];
        // The order makes the depth: the basket's inside, the ambulance, then the basket's front,
        // so at (702, -62) the ambulance seems to sit in it. The flakes are scattered by
        // remainders and not by chance, so they are laid out alike each time: flake 0 at (-960,
        // -560), flake 1 at (-367, -193). They stay within -960 to 959 across and -560 to 559 up,
        // and their sizes go round through 14, 21, 28, 35 and 42.
        return On(Place.Hills, Scene(part,
        [
            part.hours,
            valley,
            Pic("blue basket inside", 735, -150, 420),
            ambulance,
            .. stops.Select(s => s.Instead),
            Pic("blue basket", 735, -150, 420),
            part.initPos,
            .. part.targets,
            part.asks,
            pages,
            part.found,
            Group("snowfall", 0, 0, 0, 0, [new Snowfall(), .. Enumerable.Range(0, 48).Select(i => Pic("flake", i * 593 % 1920 - 960, i * 367 % 1120 - 560, 14 + i % 5 * 7))]),
        ]))
            .In(Mood.Snow);
    }

    /// <summary>
    /// Differs from AtDusk only in the sky and the two tints, one for the wood and one for the
    /// snow.
    /// </summary>
    static Node AtNoon(params IEnumerable<IPiece?> there) => SnowyWood(AsOne(
        Scenic.Box(0, 250, 1960, 640, 0, "#3FA6F2", "#D6F1FF"),
        Pic("scenery/cloud", -180, 330, 460),
        Pic("scenery/long cloud", 700, 250, 620)), "#C4D8F8", "#F4F8FF", there);

    // The sky is golden, and the snow already blue.
    static Node AtDusk(params IEnumerable<IPiece?> there) => SnowyWood(Lit("#FFEBB4", EveningSky(0, 480)), "#9DA8EE", "#D3DDFF", there);

    /// <summary>
    /// The layers go from far to near, and the caller's pieces come last, before the whole
    /// landscape. The tints reach only wood and snow, which is why the evening pages tint their own
    /// trees and snowmen with Lit.
    /// </summary>
    static Node SnowyWood(Node sky, Color wood, Color snow, IEnumerable<IPiece?> there) => new Node("page")
    {
        With =
        {
            // Nothing shines through, and what lies below needn't be drawn.
            new Backdrop(Place.Paper),
            sky,
            Lit(wood, Stretched("scenery/wood snow", 0, 60, 1960, 480), Stretched("scenery/countryside snow", 0, -40, 2100, 330)),
            Lit(snow, Stretched("scenery/lawn snow", 0, -330, 1960, 500)),
            there,
        },
    }.Fill();

    // So near that one sees into its vaults.
    static Node StoneBridge(float x) => AsOne(Pic("vaults", x, 300, 2400), Lit("#FFDCB8", Pic("scenery/stone bridge", x, 300, 2400)));

    // It lies before wheels and feet.
    static Node Snowdrift(float x, float y, float width, Mood hour = Mood.Day) =>
        Lit(hour switch { Mood.Evening => "#DFE6FF", Mood.Night => "#A3AEEA", _ => Color.White }, Pic("snowdrift", x, y, width));

    /// <summary>
    /// The glow is drawn first so that the lamp stands before it. The two lamp pictures share place
    /// and size because they are laid exactly on each other.
    /// </summary>
    static Node Lamp(float x, float y) => AsOne(Pic("lantern light", x, y + 190, 620), Pic("scenery/street lamp snow", x, y, 640), Pic("scenery/street lamp lights", x, y, 640));

    /// <summary>
    /// The post is 240 high with its middle 130 below that of the board, so it reaches from y - 250
    /// to y - 10, and the board hides its upper end. For a sign at -120 the foot is at -370, and
    /// the pages put a snowdrift at -345 over it.
    /// </summary>
    static Node Sign(string word, float x, float y) => AsOne(
        Plank(x, y - 130, 34, 240),
        Group("sign", x, y, 330, 140, new Shape { Radius = 36 }, Text(word, 84, 0, 0, 310, 130, weight: 800)));

    // Where the ambulance goes, and who is there when Bear isn't.
    static Node[] InTheSnow()
    {
        // The pages are found by question number: 0 to 3 follow the stops, and 4 to 6 show on,
        // under and in once more. The last question, the one for over, has its scene in Found. A
        // page put in between would part the later ones from their questions.
        Color dusk = "#FFE0C4", night = "#A3AEEA";
        return
        [
            AtNoon(
                Pic("snowy hill", 220, -60, 2200),
                Pic("footprints", -150, -280, 420),
                Pic(Ambulance, 280, -30, 560),
                Snowdrift(280, -265, 900),
                Pic("snowman gasps", 770, -210, 560),
                Snowdrift(780, -440, 800),
                Pic("scenery/bough snow", 640, 420, 760).Mirrored(),
                Friend("fox", -560, Pose.Shout, 1.6f, -620, wears: "woolly-hat").Wears(Clothes.Scarf)),
            AtDusk(
                StoneBridge(560),
                Pic("tracks", 640, -330, 900),
                Lit(dusk, Pic("scenery/fir snow", -640, 30, 1000), Pic("snowman", 810, -150, 300)),
                Snowdrift(820, -265, 420, Mood.Evening),
                // Its lamps are on.
                Pic("lamplight", -230, -180, 620),
                Lit("#E6CCE4", Pic(Ambulance, 60, -80, 520)),
                Snowdrift(40, -285, 700, Mood.Evening),
                Friend("pip", -620, Pose.UseATelescope, 1.4f, -500).Wears(Clothes.Scarf),
                Snowdrift(-700, -430, 1100, Mood.Evening)),
            AtDusk(
                Lit(dusk, Pic("snowman gasps", 790, -50, 460)),
                Snowdrift(800, -215, 900, Mood.Evening),
                Lamp(-190, -20),
                Basket("blue", 260, -190, 960, Pic(Ambulance, 270, 110, 600).Turned(-12)),
                Lit(dusk, Pic("scenery/bough snow", -560, 440, 760)),
                Friend("mouse", -560, Pose.Shrug, 1.6f, -520).Wears(Clothes.Scarf)),
            View(Place.Hills, Mood.Snow | Mood.Night, 1.8f, 0, -420,
                Pic("🌕", 330, 230, 480),
                Friend("🦉", 790, Pose.Sit, .6f, -185).Feels(Feeling.Surprised),
                Lit(night, Pic("scenery/fir snow", -40, -700, 1300), Pic("scenery/fir snow", -760, -560, 900), Pic("scenery/fir snow", 800, -600, 900)),
                Pic(Ambulance, 60, 230, 460).Turned(10)),
            AtNoon(
                Pic("snowy hill", -60, -20, 2600),
                Oval(-780, -660, 1300, 640, "#F4F8FF", "#C3D6F2"),
                Pic("snowman", -700, -170, 440),
                Snowdrift(-720, -355, 800),
                Pic("footprints", 180, -330, 360).Mirrored(),
                Friend("🐑", -20, Pose.Sit, 1.5f, -240, wears: "woolly-hat"),
                Snowdrift(-20, -245, 800),
                Sign("on", 560, -120),
                Snowdrift(560, -345, 460)),
            AtDusk(
                StoneBridge(-560),
                Friend("🐧", -20, Pose.Dance, 1.5f, -350),
                Lit(dusk, Pic("scenery/fir snow", 700, 90, 1000), Pic("snowman gasps", -640, -200, 380)),
                Snowdrift(-640, -345, 800, Mood.Evening),
                Sign("under", 640, -150),
                Snowdrift(680, -375, 800, Mood.Evening)),
            AtDusk(
                Lit(dusk, Pic("scenery/fir snow", 840, 130, 900)),
                Lit(dusk, Pic("footprints", 420, -290, 420).Mirrored()),
                Lamp(-780, -20),
                Snowdrift(-800, -330, 700, Mood.Evening),
                Basket("blue", -180, -190, 960, Sitter("cat waves", -180, -190, 960)),
                Sign("in", 600, -120),
                Snowdrift(620, -345, 560, Mood.Evening)),
        ];
    }

    /// <summary>
    /// Takes the same view as the page of the flight over the tree, with equal zoom and shift, so
    /// it is seen as the same place. The cord is drawn before the balloon, which hides its upper
    /// end at (60, 372); if the balloon moves, the cord has to go with it.
    /// </summary>
    static Node Found() => View(Place.Hills, Mood.Snow | Mood.Night, 1.8f, 0, -420,
        Pic("🌕", -520, 290, 400),
        Lit("#A3AEEA", Pic("scenery/fir snow", -20, -560, 1000), Pic("scenery/fir snow", 820, -600, 900)),
        Cord("#3E8DF0", 8, new(44, 320), new(60, 372)),
        Pic("🎈", 94, 432, 180),
        Friend("bear", -60, Pose.PointUp, .6f, -30).Feels(Feeling.Laughs).Wears(Clothes.Scarf).Meant(),
        Pic(Ambulance, 520, 170, 380).Turned(-8),
        Sign("over", -640, -180));
}
