/*
 * Builds the scenes of four games about things that rise and fall: in V3 and V8 the child drags
 * cards to places, in V6 and V9 questions are answered by touching a spot on a page. In V3 and V8
 * a local function adds to the lists places and cards while it draws a page, so the table of pages
 * has to be complete before the part copies those lists. Questions, cards, places and answer
 * scenes are tied together by plain strings, so a name changed in one has to change in the others.
 * Crab and Post serve V5 of the same class too.
 */
using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The crab from the beach goes up and down with everything else.
public sealed partial class C12_L03
{
    /// <summary>
    /// The default y of -400 is the ground on which most friends stand. Where the crab sits on
    /// something, the caller passes that height instead, as with 130 on the rising dough in V9.
    /// </summary>
    static Node Crab(float x, Pose pose = Pose.Cheer, float size = .7f, float y = -400, Sprite? holds = null) => Friend("🦀", x, pose, size, y, holds);

    /// <summary>Prices and notes hang on it.</summary>
    static Node Post(float x) => Plank(x, -20, 44, 760);

    /// <summary>
    /// Six questions, each with one card to drag. An answer joins the card's name and the slot's
    /// name with a comma: "balloon,up" belongs to the card named balloon and the slot named up.
    /// Evaluating the rows of asked runs Dragged once a row, and that fills both lists.
    /// </summary>
    public Node V3()
    {
        // Dragged appends one card and two places a question, in the order of the rows, so the six
        // rows leave 6 cards and 12 places.
        List<Node> places = [], cards = [];
        // Puts the waiting scene, two slots and the card on land and returns that same land. slots
        // needs at least two entries, because two[0] and two[1] are read by index; a third would
        // get into places but not onto the page. where has to equal a slot's name, or no slot
        // holds the answer scene.
        Node Dragged(string name, Sprite picture, float size, string where, (string Name, float X, float Y, float Width, float Height)[] slots, Node land, Node waits, params IEnumerable<IPiece?> goes)
        {
            // Loose gets no position. The group "hanging" brings it to (60, 50), which lies
            // between the slots at 315 and -240.
            var thing = Loose(name, picture, size);
            // The Name of this node becomes the identifier in dragItems, so name has to be the
            // first half of the answer.
            cards.Add(thing);
            // The answer scene sits in a slot that is itself moved, so the inner group is shifted
            // back by the same amount and its pieces can use the page's coordinates. In the slot
            // at (130, 315) the group is at (-130, -315), and mum drawn at -620 lands on -620,
            // just where she waited. Instead is given the waiting scene, which is why goes draws
            // again whoever should still be there. The other slot gets null and has no scene.
            Node[] two = [.. slots.Select(slot => Group(slot.Name, slot.X, slot.Y, slot.Width, slot.Height, new Shape { Color = Color.Clear },
                slot.Name == where ? Later(name, Group("", -slot.X, -slot.Y, 0, 0, [new Instead { of = waits }, .. goes])) : null))];
            // In the first five questions "up" goes in before "down", so the leaf, second in the
            // table, has indexes 2 and 3.
            places.AddRange(two);
            // Later pieces are drawn over earlier ones, so the card comes last and lies above the
            // scene, its arrows and the slots.
            foreach (var piece in new[] { waits, two[0], two[1], Group("hanging", 60, 50, 0, 0, thing) }) land.Add(piece);
            return land;
        }
        // The thing waits between heaven and earth, and goes where the child drags it.
        Node Between(string name, Sprite picture, string where, Node land, Node waits, params IEnumerable<IPiece?> goes) =>
            Dragged(name, picture, picture.Name.StartsWith("thermometer") ? 660 : 400, where, [("up", 130, 315, 1500, 440), ("down", 130, -240, 1500, 330)], land, AsOne(waits, Arrow(true), Arrow(false)), goes);
        // Two strokes, 44 apart, that bob the way they point. Path data counts y downwards while
        // positions count it upwards: the tip at -50 points up, yet that arrow stands at +405 with
        // its second stroke at +44. Turning an arrow round means changing the sign in the path and
        // in the positions.
        static Node Arrow(bool up) => Group("arrow", 60, up ? 405 : -300, 0, 0, AsOne(new[] { 0, 44 }.Select(y => Stroke(up ? "M -90 0 L 0 -50 L 90 0" : "M -90 0 L 0 50 L 90 0", 28, "#FFFFFFE0").At(0, up ? y : -y))).Bobs(0, up ? 24 : -24, .4f, .8f));
        static Node Far(Place place, float zoom, Mood hour) => View(place, zoom, hour);
        (string First, string Second, string Answer, Node Page)[] asked =
        [
            ("Mum has left a balloon outside.", "There it goes!", "balloon,up", Between("balloon", "🎈", "up", Far(Place.Garden, 1.2f, Mood.Day), AsOne(Friend("mum", -620, Pose.Head, 1, -400), Crab(-200, Pose.Stand)),
                Friend("mum", -620, Pose.Wave, 1, -400), Group("flight", 60, -100, 0, 0, Pic("🎈", 20, 190, 400).Floating(), Crab(0, Pose.Hold, .7f, -240)).Moves(60, 180, .1f, 1.4f))),
            ("It's autumn in the forest.", "Where do the leaves go?", "leaf,down", Between("leaf", "🍂", "down", View(Place.Forest, 1.5f, Mood.Evening, Pic("autumn tree", -640, 60, 800).Floating()), Friend("🦔", -270, Pose.Sit, 1.05f, -400),
                Friend("🦔", -270, Pose.Sit, 1.05f, -400).Feels(Feeling.Surprised), Pic("🍂", 60, 50, 400).Floating().Moves(60, -230, 0, .3f), Crab(380, Pose.Hold, .8f, -400, "🍁"))),
            ("It's noon at the beach: twenty-five degrees.", "The sun gets hotter. Where does the temperature go?", "thermometer,up", Between("thermometer", "thermometer 25", "up", Far(Place.Beach, 1.4f, Mood.Day), AsOne(Crab(-480, Pose.Stand, 1.1f), Pic("☀️", -420, 300, 270).Floating()),
                Pic("☀️", -420, 270, 470).Floating(), Thermometer(25, 160, 50, 860).Leaves(.5f), Thermometer(35, 160, 50, 860).Comes(.5f), Changes(25, 35, 610).Comes(.5f), Crab(-480, Pose.Hold, 1.1f, -400, "🍦"))),
            ("The umbrella was nine dollars, and now it's three.", "The price has fallen!", "price tag,down", Between("price tag", "price $3", "down", Far(Place.Market, 1.3f, Mood.Rain), AsOne(Post(60), Friend("rabbit", -520, Pose.Shelter, 1.1f, -400), Was("$9", 60, 265, 160)),
                Post(60), Was("$9", 60, 265, 160), PriceTag("$3", 60, 40, 220).Moves(60, -160, .1f, .6f), Friend("🐸", -520, Pose.Shelter, 1.1f, -400), Friend("rabbit", 600, Pose.Hold, 1.1f, -400, "💵"))),
            ("Jun runs against the wind with his kite.", "Where does it go?", "kite,up", Between("kite", "🪁", "up", Far(Place.Hills, 1.2f, Mood.Day), AsOne(Cord(Color.White, 8, new(-338, -50), new(-180, -40), new(20, 70)), Friend("jun", -560, Pose.Run, 1.15f, -400)),
                Friend("jun", -560, Pose.PointUp, 1.15f, -400), Cord(Color.White, 8, Enumerable.Range(0, 17).Select(i => i / 16f).Select(way => new Vector2(-398 + 640 * way, 135 + 175 * way - 300 * way * (1 - way)))), Pic("🪁", 260, 330, 360).Floating().Wobbles(5, .2f), Crab(420, Pose.Cheer, .5f, 90).Comes(.4f).Meant())),
            ("It's night. The temperature has fallen to five degrees!", "Who needs the scarf?", "scarf,mouse", Dragged("scarf", "🧣", 330, "mouse", [("mouse", -660, -120, 560, 640), ("penguin", 620, -120, 560, 640)], Far(Place.Beach, 1.3f, Mood.Night),
                AsOne(Post(60), Friend("mouse", -660, Pose.Shoulders, 1.3f, -400).Feels(Feeling.Sad).Trembles(), Thermometer(5, -270, 0, 700), Friend("🐧", 620, Pose.Hold, 1.2f, -400, "🍦")),
                Friend("mouse", -660, Pose.Dance, 1.3f, -400).PutsOn("🧣"), Thermometer(5, -270, 0, 700), Friend("🐧", 620, Pose.Clap, 1.2f, -400), Crab(230, Pose.Cheer, .8f))),
        ];
        // dragItems and dragItemList come from the same list, so an index means the same card in
        // both: index 3 is the price tag, once as an identifier and once as a node. Since asked is
        // an array, its rows have all been drawn by now and the list is full.
        var part = new C12_L03_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            bigProblems = [.. asked.Select(a => LinedDragScenes.Asked("jun", [a.First, a.Second], a.Answer))],
            dragItems = [.. cards.Select(card => new Card { _identifier = card.Name })],
            dragItemList = [.. cards],
        };
        // The names in this list repeat, "up" and "down" five times each, so a name alone doesn't
        // tell which question a slot belongs to.
        PlacesFor(part, [.. places]);
        return On(Place.Park, Scene(part, Later("QuizPanel", new Node { With = { asked.Select(a => Later(a.Page)) } }.Fill())));
    }

    /// <summary>
    /// Four questions, led in by six scenes that tell a story. Both use the same numbers: six
    /// degrees for tomorrow, and ten once it has risen a little. A new temperature has to go into
    /// the spoken lines, the thermometers and the spots together.
    /// </summary>
    public Node V6()
    {
        // The place follows from the weather, and WhereItIs compares whole values: Evening alone
        // gives the farm, but Evening combined with Rain or Snow equals none of the first three
        // cases and falls through to the station. The last number given to View grows with the
        // zoom: 0 at zoom 1, 24 at 1.3, 64 at 1.8.
        static Node Platform(Mood weather, float zoom, params IEnumerable<IPiece?> with) => View(new(WhereItIs(weather), weather), zoom, 0, 80 * (zoom - 1), with);
        // Rabbit goes to the weather: mornings are in the park, and snow falls in the street.
        static Place WhereItIs(Mood weather) => weather switch { Mood.Day => Place.Park, Mood.Night => Place.Street, Mood.Evening => Place.Farm, _ => Place.Station };
        // answer is the name of one Spot on the page. That Spot has a further scene after its
        // picture, which the wrong ones leave out.
        static QuestionPage Asked(string line, string answer, Node page, string reply) => new QuestionPage(line, answer, page, reply).CoveredByItsAnswer();
        // Four flakes start at a height of 300. The outer two, at -300 and +290 from x, fall to
        // -320; the inner two, at -210 and +210, end at 120. Their start grows by .3 from one to
        // the next: .2, .5, .8 and 1.1.
        static Node Flakes(float x) => AsOne(new[] { -300, 290, -210, 210 }.Select((side, i) => Pic(Snowflake, x + side, 300, 130).Floating().Moves(x + side, i < 2 ? -320 : 120, .2f + i * .3f, 1.6f)));
        // Serves both the answer about the nose and the last scene of the story, so a change shows
        // in the two of them. Flakes gets x but not size, so the falling flakes keep their
        // distances when the fox is drawn larger.
        static Node Snowed(float x, float size) => AsOne(Pic("☁️", x, 400, 440).Floating(), Friend("fox", x, Pose.Shrug, size, -420).Feels(Feeling.Surprised).OnFace(Pic("❄️", 0, 0, 0), .1f, .25f), Flakes(x));
        // One number feeds both the column and the figure on the plate, so the two can't disagree.
        static Node Shows(int degrees, float x) => AsOne(Thermometer(degrees, x, 90, 660), Flat("plate", x, -320, 250, 140, Color.Blue, 30).With(Text($"{degrees}", 110, 0, 0, 240, color: Color.White, weight: 800)));
        const Mood rain = Mood.Evening | Mood.Rain;
        // The pose follows from holds: Shoulders with empty hands, Hold when there is a sprite to
        // carry. The bathing clothes stand for a panda who has taken the coat off at Fox's word,
        // so scenes where the coat is still on use Friend directly.
        static Node Undressed(float x, float size, Sprite? holds = null) => Friend("panda", x, holds is null ? Pose.Shoulders : Pose.Hold, size, -400, holds).Wears(Clothes.Bathing);
        // The coat is 140 above the middle of the bench and comes after it, so it is drawn on top.
        // It stands beside Undressed in two scenes, at 710 and at 620, clear of the friends.
        static Node Coat(float x) => AsOne(Pic("bench", x, -250, 480), Pic("🧥", x, -110, 330).Floating());
        // The scene after a right Spot's picture is laid out for the whole page and not for the
        // Spot: the fox is at 0 as a choice and at -420 once found. LooksFirst takes pairs of
        // spoken lines and a page. In its fifth pair the thermometer with 6 leaves at 1.2 and the
        // one with 10 comes at 1.2 in the same position, so the two read as one column that rises.
        return AskOnPages(new C12_L03_V6(), Place.Station, "rabbit",
            Asked("Whose number is upside down? Touch it!", "chart",
                Platform(rain, 1.3f, Spot("microphone", -580, -100, 480, 620, Friend("rabbit", -580, Pose.Hold, 1.2f, -400, Twelve)),
                    Spot("chart", 0, -100, 480, 620, Friend("fox", 0, Pose.Hold, 1.2f, -400, Ninety), Platform(rain, 1.8f, Friend("fox", -420, Pose.Hold, 1.6f, -420, Ninety), Undressed(420, 1.6f, Six).Feels(Feeling.Laughs))),
                    Spot("umbrella", 580, -100, 480, 620, Friend("🐸", 580, Pose.Hold, 1.2f, -400, Fifteen))),
                "Upside down, 06 looks like 90!"),
            Asked("Tomorrow it'll be cold: only six! Six what?", "degrees",
                Platform(Mood.Evening, 1.6f,
                    Spot("sheep", -560, -110, 620, 560,
                        AsOne(new[] { (-640, -170, 240), (-430, -180, 250), (-270, -165, 235), (-790, -260, 270), (-560, -290, 300), (-340, -285, 290) }.Select(at => Pic("🐑", at.Item1, at.Item2, at.Item3)))),
                    Spot("degrees", 40, 0, 330, 780, Thermometer(6, 40, 0, 760),
                        Platform(Mood.Evening | Mood.Snow, 1.8f, Thermometer(6, 600, 20, 860), Friend("panda", 60, Pose.Shoulders, 1.25f, -400, wears: "woolly-hat").PutsOn("🧥", "🧣").Trembles(), Crab(-560, Pose.Stand, 1.1f).Trembles())),
                    Spot("socks", 580, -110, 560, 560,
                        AsOne(SideBySide(3, 235).Select(x => Pic("🧦", x + 590, 20, 260).Floating()).Prepend(Cord(Color.White, 10, new(240, 140), new(940, 140))).Prepend(Plank(240, -130, 36, 560)).Prepend(Plank(935, -130, 36, 560))))),
                "Six degrees: that's cold."),
            Asked("It was six degrees, and it has risen a little. Which one is right?", "ten",
                Platform(Mood.Day, 1.2f, Friend("rabbit", -690, Pose.Point, 1.15f, -400).FacingRight(), Spot("thirty-five", -230, 0, 400, 800, Shows(35, -230)),
                    Spot("ten", 230, 0, 400, 800, Shows(10, 230), Platform(Mood.Day, 1.7f, Pic("bench", -100, -190, 900), Friend("bear", -100, Pose.WakeUp, 1.1f, -230), Thermometer(10, 660, 20, 860))),
                    Spot("zero", 690, 0, 400, 800, Shows(0, 690))),
                "Ten! It gets up slowly, like Bear."),
            Asked("Tonight snow will fall. On whose nose?", "fox",
                Platform(Mood.Night, 1.4f, AsOne(SideBySide(3, 580).Select(x => Pic("☁️", x, 430, 500).Floating())), Spot("rabbit", -520, -100, 480, 620, Friend("rabbit", -520, Pose.Shelter, 1.1f, -400).Mirrored()),
                    Spot("fox", 0, -100, 480, 620, Friend("fox", 0, Pose.Think, 1.15f, -400), Platform(Mood.Night, 1.7f, Snowed(-200, 1.1f), Pic("⛄", 480, -110, 600))),
                    Spot("frog", 520, -100, 480, 620, Friend("🐸", 520, Pose.Shelter, 1.1f, -400).Mirrored())),
                "On Fox's nose! He has no umbrella."))
            .LooksFirst(
                ([("rabbit friendly", "Good evening! Here's the weather for tomorrow.")], Platform(rain, 1.5f, Friend("rabbit", -260, Pose.Hold, 1.3f, -400, "🎤"), Friend("🐸", 440, Pose.Shelter, 1.15f, -400))),
                ([("fox surprised", "It'll be 90 degrees! Take off your coat!")],
                    Platform(rain, 1.2f, Friend("fox", -400, Pose.Hold, 1.5f, -420, Ninety),
                        Friend("panda", 440, Pose.Stand, 1.35f, -400, wears: "woolly-hat").PutsOn("🧥", "🧣").Feels(Feeling.Surprised))),
                ([("rabbit", "Fox! It'll be six degrees.")], Platform(rain, 1.7f, Friend("rabbit", -720, Pose.Point, 1.1f, -400), Friend("fox", -220, Pose.Hold, 1.35f, -420, Six), Undressed(300, 1.15f).Feels(Feeling.Surprised), Coat(710))),
                ([("fox worried", "Then put your coat back on, please.")], Platform(rain, 1.2f, Undressed(60, 1.4f).Feels(Feeling.Sad).Trembles(), Friend("fox", -560, Pose.Beg, 1.3f, -400), Coat(620))),
                ([("rabbit", "In the morning the temperature will rise a little.")],
                    Platform(Mood.Day, 1.3f, Pic("bench", 60, -200, 760), Friend("bear", 60, Pose.WakeUp, 1.1f, -250), Friend("rabbit", -660, Pose.PointUp, 1.15f, -400), Pic("☀️", 430, 60, 260).Floating().Moves(430, 350, .2f, 1.8f),
                        Thermometer(6, 720, 0, 780).Leaves(1.2f), Thermometer(10, 720, 0, 780).Comes(1.2f))),
                ([("fox tired", "And at night snow will fall. On me, of course.")],
                    Platform(Mood.Night, 1.2f, Friend("rabbit", 640, Pose.Laugh, 1.1f, -400), Snowed(-120, 1), Pic("⛄", -620, -180, 460))));
    }

    // Fox and his stand travel, and everywhere somebody else carries what may help.
    public Node V8()
    {
        (string Name, Sprite Picture)[] things = [("umbrella", "☂️"), ("ice", "🧊"), ("thermometer", "thermometer 25"), ("chart", Bars), ("note", Debt), ("balloon", "🎈")];
        // Sold adds one place and three cards a call, so its six calls leave 6 places and 18
        // cards. Unlike in V3 the card names repeat: the note lies on four boards and the
        // thermometer on two.
        List<Node> places = [], cards = [];
        // A call builds a new stand, so a page can hold the waiting one and the happy one. They
        // differ in the pose, and the fixed position keeps the stand from jumping when one follows
        // the other.
        static Node Selling(Pose pose = Pose.Shout) => FoxsStand(0, .95f, "$1", Behind("fox", pose), -390);
        // In a path y counts downwards, so this mouth has low ends at 16 and a middle pulled up
        // towards -16, which makes it a sad one.
        static Node Hot() => AsOne(Melted(280, -370, 400, "#FFF3DC"), Alive("🍦", 280, -170, .95f, 50, "M -24 16 Q 0 -16 24 16").Turned(10));
        // Called for the scene before and the scene after, so that fox, owl and bin keep their
        // places. Before, note is null and there is nothing to draw for it. The bin comes after
        // the note, so the note, which ends at -110, sinks partly behind it.
        static Node AtTheBin(Pose fox, Pose owl, Node? note = null) => AsOne(Friend("fox", -270, fox, 1.1f, -390), Friend("owl", 290, owl, 1.1f, -390), note, Pic("🗑️", 10, -270, 300));
        // Draws one page, with the stand on one side and an animal carrying three things on the
        // other. side is 1 or -1: with 1 the stand is at 480 and the animal at -480, with -1 they
        // change sides. thing has to be the first half of the problem's answer. others holds two
        // names parted by a comma and a space, exactly as Split expects.
        Node Sold(int side, Place place, Mood hour, Sprite carrier, float size, string thing, string others, Node waits, params IEnumerable<IPiece?> helps)
        {
            // The place is at (0, 0) within "shop", so the answer scene needs no shift back as it
            // does in V3: waits and helps use the same coordinates, counted from the middle of the
            // shop.
            var stand = Group("stand", 0, 0, 900, 860, new Shape { Color = Color.Clear }, Later(thing, AsOne([new Instead { of = waits }, .. helps])));
            // The opening page isn't drawn by Sold, so the first place in the list belongs to the
            // second problem.
            places.Add(stand);
            var x = side * -480;
            // The middle is set .448 of the size above -400, so animals of different sizes stand
            // on the same ground: 560 gives about -149 and 720 about -77.
            var back = Pic(carrier, x, size * .448f - 400, size);
            // The board at 95 is 40 thick, so its top is at 115, and a card of 300 at 265 reaches
            // down to 265 - 150 = 115 and lies on it. Another card size needs another height. Zip
            // ends with the shorter row, so with three positions a fourth name would get no card.
            return View(place, 1.4f, hour,
            [
                Group("shop", side * 480, 0, 0, 0, waits, stand),
                side > 0 ? back.Mirrored() : back,
                Plank(x, 95, 930, 40),
                .. Among(thing, thing.Length, others.Split(", ")).Zip(SideBySide(3, 305), (name, along) =>
                {
                    // First throws when a name isn't in things, so a misspelt name in thing or
                    // others stops the scene from being built.
                    var card = Loose(name, things.First(t => t.Name == name).Picture, 300);
                    // The cards come in the order that Among returns, so don't count on the answer
                    // being the first of its three.
                    cards.Add(card);
                    // along is counted from the animal's middle, so adding x keeps the cards over
                    // its back on either side of the page.
                    return Group("lying", x + along, 265, 0, 0, card);
                }),
            ]);
        }
        // Seven pages, matched by position with the seven problems. The opening has no card and no
        // place, as its problem has no answer. Evaluating this array is what fills places and
        // cards, so it has to stay above the part that copies them.
        Node[] pages =
        [
            View(Place.Desert, 1.2f, Mood.Day, Pic("☀️", 620, 290, 400).Floating(), Selling(), Melted(-640, -340, 560, "#FFF3DC"), Alive("🍦", -660, -130, 1.2f, 50, "M -24 16 Q 0 -16 24 16").Turned(10), Melted(600, -360, 540, "#FF86BE"), Crab(640, Pose.Cheer, .9f, -390)),
            Sold(1, Place.Desert, Mood.Day, "🐪", 560, "umbrella", "note, balloon", AsOne(Pic("☀️", 200, 360, 330).Floating(), Selling(Pose.Head)), Pic("☂️", 0, 130, 940).Floating().Comes(.1f), Selling(Pose.Cheer)),
            Sold(-1, Place.Beach, Mood.Day, "🦛", 560, "ice", "umbrella, chart", AsOne(Hot(), Friend("fox", -130, Pose.SitOnTheGround, 1.25f, -390).Feels(Feeling.Tired)),
                Pic("🧊", -110, -190, 440), Friend("fox", -110, Pose.Dance, .7f, -22).Floating(), Friend("🐧", 280, Pose.Clap, .8f, -390)),
            Sold(1, Place.Park, Mood.Day, "🐘", 720, "thermometer", "ice, note", AsOne(Friend("fox", -190, Pose.Shrug, 1.1f, -390), Friend("owl", 240, Pose.Think, 1.05f, -390)),
                Friend("fox", -190, Pose.Head, 1.1f, -390).Feels(Feeling.Surprised), Thermometer(35, 230, -20, 740)),
            Sold(-1, Place.Market, Mood.Day, "🐎", 560, "chart", "thermometer, balloon", Selling(Pose.Count), Selling(Pose.Cheer), Board(Bars, 0).Sized(.75f).At(410, -95).Comes(.1f),
                AsOne(SideBySide(4, 170).Select((x, i) => Pic("🪙", x, 330, 150).Floating().Bobs(0, 70, .1f + i * .15f).Bobs(0, 70, .9f + i * .15f)))),
            Sold(1, Place.Farm, Mood.Evening, "🐄", 650, "note", "chart, umbrella", AtTheBin(Pose.Explain, Pose.Stand), AtTheBin(Pose.Dance, Pose.Clap, Pic(Debt, 10, 250, 220).Floating().Moves(10, -110, .1f, .6f))),
            Sold(-1, Place.Street, Mood.Night, "🦏", 560, "balloon", "note, ice", Selling(Pose.Cheer), AsOne(Selling(Pose.Cheer), AsOne(SideBySide(5, 150).Select((x, i) => Pic("🎈", x, 340 + i % 2 * 60, 240).Floating()))).Sized(.8f).Moves(70, 20, .2f, 1.4f)),
        ];
        // In the answers the thing comes first, then "stand", the name that Sold gives its place.
        // A new question needs an entry here and a page at the same index.
        var part = new C12_L03_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems =
            [
                Ask("It's thirty-five degrees, and my ice cream is melting!"),
                Ask("We need shade. Which thing opens like a flower?", "umbrella,stand"),
                Ask("The temperature must fall. What's cold and square?", "ice,stand"),
                Ask("How warm is it now? Bring what counts degrees.", "thermometer,stand"),
                Ask("I want to see my money grow. Bring the picture with bars.", "chart,stand"),
                Ask("My debt is paid! Owl's note can go into the bin.", "note,stand"),
                Ask("And now something that rises, because we're happy!", "balloon,stand"),
            ],
            dragItems = [.. cards.Select(card => new Card { _identifier = card.Name })],
            dragItemList = [.. cards],
        };
        PlacesFor(part, [.. places]);
        return On(Place.Desert, Scene(part, WithEachQuestion(pages).Fill()));
    }

    /// <summary>A painter's board with a line that goes up or down.</summary>
    static Node Board(Sprite line, float x) => AsOne(Pic("scenery/easel", x, -90, 760), Pic(line, x, 40, 330).Floating());

    /// <summary>Dough that has grown so high over its tin.</summary>
    static Node Dough(float x, float high) => AsOne(
        Box(x, high / 2 - 210, 380, high, Math.Min(high / 2, 150), "#FFEFC4", "#E9BE78"), Oval(x, high - 300, 500, 180, "#FFEFC4", "#F3D08F"), Face("M -24 0 Q 0 30 24 0").At(x, high - 290));

    /// <summary>A tin on a table, and what swells in it.</summary>
    static Node Baking(float x, params IEnumerable<Node> dough) => AsOne([Table(x, -410, 560, 180), .. dough, Box(x, -155, 450, 150, 24, "#B9C6DA", "#8793AE")]);

    /// <summary>
    /// Ten questions and a closing scene; "rise", "debt" and "decrease" are each the answer to two
    /// of them. The baking scenes rely on Dough keeping its foot at -210: a height of 130 reaches
    /// up to -80, and 400 up to 190. When the dough grows from 350 to 420 its top goes from 140 to
    /// 210, and so the crab on it moves from 130 to 200.
    /// </summary>
    public Node V9()
    {
        // Differs from the function of the same name in V6 in having no reply to the right answer.
        static QuestionPage Asked(string line, string answer, Node page) => new QuestionPage(line, answer, page).CoveredByItsAnswer();
        // A caller that gives no scene gets the same board once more in its place, so the wrong
        // line has something to show as well. name and line are passed apart and have to agree:
        // "increase" with Upwards, "decrease" with Downwards.
        static Node Line(string name, Sprite line, float x, params IEnumerable<IPiece?> found) => found.Any() ? Spot(name, x, -50, 400, 620, Board(line, x), found) : Spot(name, x, -50, 400, 620, Board(line, x), Board(line, x));
        // The teeth are in the smile sprite laid on the face, so Tom grows up by a larger size and
        // another sprite: .9 with TwoTeeth, then 1.4 with TenTeeth.
        static Node Tom(float x, float size, Sprite smile) => Friend("👶🏻", x, Pose.Stand, size, -400).Feels(Feeling.Happy).OnFace(Pic(smile, 0, 0, 0), .3f, .36f).Meant();
        // These stand in the left half of their pages, clear of the choices. What they show has to
        // agree with the spoken line: InRows gets 10 for the ten biscuits, Tom goes from TwoTeeth
        // to TenTeeth, and the old price of $9 hangs above the $1.
        Node baby = AsOne(Tom(-700, .9f, TwoTeeth), Pic("➡️", -545, -250, 100).Floating(), Tom(-370, 1.4f, TenTeeth)), plate = AsOne(Friend("bear", -560, Pose.Beg, 1.15f, -400), Table(-200, -410, 360, 180), AsOne(InRows(10, 5, 62, 56, -200, -190).Select(at => Pic("🍪", at.X, at.Y, 90).Floating()))),
            tags = AsOne(Post(-520), Was("$9", -520, 230, 180), PriceTag("$1", -520, -60, 240)),
            owl = Friend("owl", -600, Pose.Beg, 1.15f, -400), borrower = Friend("fox", -600, Pose.Beg, 1.15f, -400),
            pip = Friend("pip", -600, Pose.Beckon, 1.15f, -400), crab = Crab(-600, Pose.Stand, 1.1f);
        // The answer picks the right choice by name, also between two Lines on one page. Wrong
        // pictures are made with Other. A Spot given a sprite takes its answer scene as a
        // function, while one given a width and a height takes the finished pieces.
        return Closing(AskOnPages(Place.Market, "bear",
            Asked("Tom had two teeth, and now he has ten. Which line shows that?", "increase",
                View(Place.Bedroom, 1.4f, Mood.Day, baby, Line("increase", Upwards, 130, View(Place.Bedroom, 1.8f, Mood.Day, Tom(-220, 1.9f, TenTeeth), Board(Upwards, 600).Sized(1.1f), Crab(-740, Pose.Clap, .8f))), Line("decrease", Downwards, 650))),
            Asked("There were ten biscuits. Then came Bear. Which line is it?", "decrease",
                View(Place.Kitchen, 1.2f, Mood.Day, plate, Line("increase", Upwards, 170),
                    Line("decrease", Downwards, 640,
                        View(Place.Kitchen, 1.7f, Mood.Day, Friend("bear", -520, Pose.Eat, 1.35f, -400, "🍪"), Pic("crumbs", 30, -210, 420).Floating(), Crab(320, Pose.Beg, .5f), Board(Downwards, 660).Sized(1.1f))))),
            Asked("It leaves the tree without a ladder.", "fall",
                View(Place.Forest, 1.3f, Mood.Evening, Pic("autumn tree", -560, 40, 860).Floating(),
                    Spot("fall", "🍂", -20, 230, 330,
                        _ => View(Place.Forest, 1.8f, Mood.Evening, Pic("autumn tree", -560, 90, 1050).Floating(), Crab(460, Pose.Stand, 1.5f).Feels(Feeling.Surprised), Pic("🍂", -150, 200, 420).Floating().Moves(-60, -190, .1f, 1))),
                    Other("balloon", "🎈", 420, -130, 380), Other("cake", "🍰", 780, -190, 330))),
            Asked("Let it go, and it's higher than the house.", "rise",
                View(Place.Street, 1.2f, Mood.Day, pip, Other("brick", "🧱", -60, -190, 340),
                    Spot("rise", "🎈", 330, -60, 440,
                        _ => View(Place.Hills, 1.2f, Mood.Day,
                            [.. SideBySide(5, 380).Select(x => Pic("🏠", x, -290, 300)),
                                AsOne(Pic("🎈", -160, 250, 460).Floating(), Crab(-160, Pose.Hold, .9f, -160).Floating().Meant()).Bobs(0, 40, .1f, .8f)])),
                    Other("boot", "👢", 740, -190, 340))),
            Asked("Warm dough does it in its tin. Look how high!", "rise",
                View(Place.Kitchen, 1.4f, Mood.Day, Baking(-560, Dough(-560, 130).Leaves(.6f), Dough(-560, 250).Comes(.6f).Leaves(1.2f), Dough(-560, 400).Comes(1.2f)),
                    Spot("rise", Rise, 130, -120, 460,
                        _ => View(Place.Kitchen, 1.7f, Mood.Day, Baking(-200, Dough(-200, 350).Leaves(.5f), Dough(-200, 420).Comes(.5f)), Crab(-200, Pose.Cheer, .65f, 130).Floating().Moves(-200, 200, .4f, .2f), Friend("dad", 640, Pose.Clap, 1, -400))),
                    Other("fall", Fall, 640, -140, 430))),
            Asked("It has tall bars and short bars. What is it?", "chart",
                View(Place.Market, 1.4f, Mood.Day, Friend("fox", -620, Pose.Cheer, 1.1f, -400), Spot("chart", Bars, -20, -130, 460, _ => View(Place.Market, 1.6f, Mood.Day,
                    // Who has sold the most stands highest.
                    Box(-480, -270, 400, 260, 18, "#57C568", "#2F8F45"), Box(0, -210, 400, 380, 18, "#F2545E", "#C9323F"), Box(560, -310, 400, 180, 18, "#5AB0FF", "#2B78C9"),
                    Friend("bear", 560, Pose.Shrug, .9f, -220).Floating(), Crab(0, Pose.Hold, 1.1f, -20, "🍦").Floating(), Friend("fox", -480, Pose.Mouth, .95f, -140).Floating())), Other("guitar", "🎸", 430, -150, 400), Other("umbrella", "☂️", 780, -170, 340))),
            Asked("Fox must give ten dollars back to Owl.", "debt",
                View(Place.LivingRoom, 1.4f, Mood.Evening, owl, Other("ticket", "🎟️", -80, -180, 360), Other("letter", "💌", 320, -180, 360),
                    Spot("debt", Debt, 730, -140, 430,
                        _ => View(Place.LivingRoom, 1.7f, Mood.Evening, Friend("fox", -260, Pose.Hold, 1.35f, -400, "💵").FacingRight().Feels(Feeling.Sad),
                            Friend("owl", 640, Pose.Hold, 1.25f, -400, Debt))))),
            Asked("The price has fallen from nine to one. Which line is right?", "decrease",
                View(Place.Shop, 1.5f, Mood.Day, tags, Line("decrease", Downwards, 60, View(Place.Shop, 1.8f, Mood.Day, Crab(-430, Pose.Hold, 1.4f, -400, "🍦"), Post(60), Was("$9", 60, 260, 150), PriceTag("$1", 60, 30, 220), Board(Downwards, 600).Sized(1.1f))), Line("increase", Upwards, 600))),
            Asked("If you borrow more, your debt increases. Which note is it on?", "debt",
                View(Place.Theatre, 1.3f, Mood.Day, borrower, Other("music", "🎵", -80, -160, 380),
                    Spot("debt", 330, -140, 430, 430, Pic("debt $15", 330, -140, 430),
                        View(Place.Theatre, 1.6f, Mood.Day, Pic("debt $15", -60, -150, 380).Floating(), Stroke("M -130 -130 L 130 130", 20, Color.Red).At(-60, -150), Pic("debt $20", 520, -100, 640).Floating(), Friend("fox", -500, Pose.Head, 1.3f, -400).Feels(Feeling.Scared))),
                    Other("stamp", "🎟️", 760, -180, 330))),
            Asked("It shows thirty degrees. What is it?", "degree",
                View(Place.Beach, 1.3f, Mood.Day, crab, Other("clock", "⏰", -90, -180, 370),
                    Spot("degree", 340, -50, 330, 700, Thermometer(30, 340, -50, 680),
                        View(Place.Beach, 1.7f, Mood.Day, Thermometer(30, 600, -30, 740), Friend("mei", -430, Pose.Cheer, 1.35f, -400).Wears(Clothes.Bathing), Crab(130, Pose.Cheer, 1.1f))),
                    Other("scales", "⚖️", 750, -180, 350)))), Grows.Sandcastle)
            .Ends("bear", "Our castle has grown, and the crab is its king!");
    }
}
