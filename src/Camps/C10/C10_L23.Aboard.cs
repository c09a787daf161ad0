/*
 * Builds one lesson scene of ten questions in two halves. In the first five a card is dragged to a
 * passenger on a ship's deck; in the last five a spot is clicked on a page of its own. Both halves
 * hang on one card-drag part, whose problems, places and panels are filled in step by step before
 * the scene is assembled from it. Plain names tie it together: a card's identifier, a place's name
 * and a spot's name have to match the answer strings exactly.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// All aboard: each passenger needs something, and in the end the ship that comes is yellow.
public sealed partial class C10_L23
{
    /// <summary>
    /// The order of the steps matters: the cards exist before the part, the part before its places
    /// and click targets, and the panels before the closing call that reads them. A new passenger
    /// goes into loads and a new click question into asked; the code below works out the rest from
    /// those two tables.
    /// </summary>
    public Node V9()
    {
        // deck is the y on which the passengers are set, and thing is the size handed to the
        // cards. The row of cards is worked out from both further down, so changing either one
        // moves it too.
        const float deck = -400, thing = 330;
        // Who is on deck, what is missing, and which things stand there.
        (string Name, Sprite Picture, string Line, string Choice, Mood Hour, Node Before, Node[] After)[] loads =
        [
            ("TV", "📺", "Bear wants to watch a film. What does he need?", "clothes, TV, apple", Mood.Day,
                Friend("bear", -500, Pose.SitOnTheGround, 1.3f, deck).Feels(Feeling.Bored),
                [Friend("bear", -660, Pose.SitOnTheGround, 1.2f, deck).FacingRight().Feels(Feeling.Laughs), Pic("📺", -230, -215, 370), Pic("🐸", -235, -225, 170).Floating().Comes(.3f)]),
            ("computer", "💻", "Owl is writing to her mum. She needs something with a plug.", "computer, clothes, chair", Mood.Evening,
                Friend("owl", -500, Pose.Shrug, 1.5f, deck), [Friend("owl", -430, Pose.Type, 1.4f, deck), Pic("💌", -130, 260, 200).Floating().Comes(.5f)]),
            ("grape juice", Juice, "The captain is so thirsty! He wants something from grapes.", "book, chair, grape juice", Mood.Day,
                AsOne(Friend(Captain, -480, Pose.Mouth, 1.15f, deck).Feels(Feeling.Tired), Pic("☀️", -110, 330, 260)), [Friend(Captain, -480, Pose.Drink, 1.15f, deck, Juice)]),
            ("clothes", "👕", "Panda fell into the sea! What can keep him warm?", "apple, clothes, book", Mood.Rain,
                AsOne(Friend("panda", -480, Pose.Shoulders, 1.4f, deck).Feels(Feeling.Sad), Scenic.Oval(-480, -395, 520, 70, "#8CCBFACC"), Pic("💧", -730, 100, 120), Pic("💧", -250, 180, 120)), [Friend("panda", -480, Pose.Dance, 1.4f, deck).PutsOn("👕")]),
            ("apple", "🍎", "Rabbit is hungry, and it's late. Just one piece of fruit!", "chair, apple, book", Mood.Night,
                Friend("rabbit", -480, Pose.Beg, 1.4f, deck).Feels(Feeling.Hungry), [Friend("rabbit", -480, Pose.Eat, 1.4f, deck, "🍎"), Pic("🐛", -290, 230, 170).Floating().Comes(.4f)]),
        ];
        // The crane holds them over the quay.
        Node hung = AsOne(Scenic.Cord("#5B6B8C", 8, new(-90, 560), new(-90, 250)), Pic("rubber", -90, 190, 210).Floating(), Scenic.Cord("#5B6B8C", 8, new(190, 560), new(190, 270)), Pic("📏", 190, 190, 250).Floating());
        // These two belong to no passenger, so they serve purely as wrong choices. A name used in
        // a Choice text must be found here or in loads.
        var extra = new (string Name, Sprite Picture)[] { ("chair", "🪑"), ("book", "📖") };
        // Ordinal order puts capitals first, which gives TV, apple, book, chair, clothes,
        // computer, grape juice as 0 to 6. The choice lists below refer to cards by these
        // positions, so the array has to keep one order from here on.
        var things = loads.Select(l => (l.Name, l.Picture)).Concat(extra).OrderBy(t => t.Name, StringComparer.Ordinal).ToArray();
        // dragItems and dragItemList are both made from things, so position n means the same card
        // in either list.
        var part = new C10_L23_V9_CardDrag
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => Taker(t.Name, t.Picture, thing, WrongSign(160)))],
        };
        (string Line, string Answer, Node Page)[] asked =
        [
            ("What does this country export? Look, ducks on every ship!", "toys", Harbour(Mood.Day,
                AsOne(Sailing(Freighter(-430, 90, .62f, true, Duck, Duck, Duck), true).Moves(-330, 90, .1f, 3), Sailing(Freighter(420, 30, .75f, true, Duck, Duck, Duck), true).Moves(540, 30, .1f, 3)),
                Other("cars", "🚗", -620, -200, 430),
                Spot("toys", Duck, 0, -170, 470, duck => duck.Moves(390, 170, .1f, .9f).Grows(.45f, .1f, .9f)),
                Other("cows", "🐄", 620, -180, 460))),
            ("Lorries come here, and ships wait. Where is it?", "port", Harbour(Mood.Evening, AsOne(),
                Other("factory", "🏭", -660, -20, 560),
                Spot("port", 20, 0, 720, 760, AsOne(Freighter(180, -120, .55f, true, "container"), Pic("crane", -110, 60, 700)),
                    Freighter(180, -120, .55f, true, "container", Duck), Pic("crane", -110, 60, 700), Pic("🚚", 900, -290, 330).Moves(330, -290, .1f, 1.1f)),
                Other("school", "🏫", 690, -40, 500))),
            ("Today is Friday, and the trip takes seven days. When will the ship arrive?", "next week", Harbour(Mood.Night,
                Sailing(Freighter(-560, 120, .42f, true, Duck, Duck), true),
                Friend(Captain, -700, Pose.Hold, 1, -400), CalendarPage("Fri", "4", -700, -215, 220),
                Day("yesterday", "Thu", "3", -290), Day("tomorrow", "Sat", "5", 160),
                Day("next week", "Fri", "11", 610, Sailing(Freighter(-560, 120, .42f, true, Duck, Duck), true).Moves(610, 120, .1f, 1.6f)))),
            ("The rubber and the ruler want to travel with the other stationery. Where is it?", "stationery", Harbour(Mood.Day, AsOne(),
                Load("furniture", "#4F8FE8", -635, Furniture("sofa", -635, -300, .62f)),
                Load("stationery", "#F2647A", 0, AsOne(Pic("📓", -150, -200, 190), Pic("✏️", 0, -200, 180), Pic("🖍️", 150, -200, 170))),
                Load("clothes", "#57B04A", 635, AsOne(Pic("👕", 525, -200, 190), Pic("👖", 745, -200, 190))),
                Friend("owl", -560, Pose.PointUp, .95f, -66).FacingRight().Meant(), hung)),
            ("We can't make cars here, but we buy them. What do we do?", "import", Page(Place.Paper,
                Third("export", -642, Mood.Day, Freighter(20, 60, .42f, true, Duck, Duck), Freighter(20, 60, .42f, true, Duck, Duck).Moves(400, 90, .1f, 2), Friend("pip", -130, Pose.Wave, .95f, -400)),
                Third("import", 0, Mood.Evening, Freighter(240, -20, .8f, false, "🚗", "🚗"), Freighter(240, -20, .8f, false, "🚗"), Friend("fox", -130, Pose.Beckon, .95f, -400), Friend("fox", 0, Pose.Drive, .75f, -400)),
                Third("sleep", 642, Mood.Night, null, null, Friend("bear", 0, Pose.SleepInBed, .62f, -400)))),
        ];
        // A deck answer joins card and place, as in "TV,deck", while a click answer is just the
        // spot's name, as in "port". Passengers come first here and in the panels, and both halves
        // keep the order of their tables.
        part.problems = [.. loads.Select(l => Ask(l.Line, $"{l.Name},deck")), .. asked.Select(a => Ask(a.Line, a.Answer))];
        // One picture per passenger, in the order of loads, so that it keeps step with the first
        // five problems. The node is kept in a variable because the drop place refers to it as
        // well as the panel.
        var passengers = WithEachQuestion(loads.Select(l => AsOne(Landscape(new(Place.ShipDeck, l.Hour), 1.15f, 0, 40), Until(l.Before, l.After))));
        // The name "deck" is the second half of the drag answers, so the two must change together.
        // Inside, each passenger's reaction is filed under the name of the card that answers it.
        var place = Group("deck", -480, -60, 840, 860, [new Shape { Color = Color.Clear }, .. loads.Select(l => Later(l.Name, AsOne(new Sparkling(), new TellsOn { pictures = passengers })))]);
        PlacesFor(part, place);
        // The cards stand at y = -400 + 165 + 20 = -215, half a card and a little more above the
        // deck line.
        Node[] homes = [.. part.dragItemList.Select(it => AsOne(it).At(0, deck + thing / 2 + 20))];
        // Ten questions share six panels: one for all the passengers, then one per click page. For
        // each passenger the choices become card positions, so "clothes, TV, apple" turns into
        // "4,0,1". The text is split at a comma plus a space and compared exactly; a misspelt name
        // would give -1 instead of a card.
        part.panels =
        [
            Group("load", 0, 0, 0, 0, passengers, place,
                AsOne(new AFewAtATime { things = homes, now = [.. loads.Select(l => string.Join(',',
                    l.Choice.Split(", ").Select(name => Array.FindIndex(things, t => t.Name == name))))], from = 90, step = 345 }),
                AsOne(homes)),
            .. asked.Select(a =>
            {
                // The click goes to the parent of the node that carries ComesAlive, so such a node
                // must never be the root. Hidden ones are included in the search, and ToArray
                // finishes it before any spot is changed.
                foreach (var spot in a.Page.AllBelow<ComesAlive>(hidden: true).Select(found => found.Node.Parent!).ToArray()) spot.Calls(part.OnCardClick);
                return Later(a.Page);
            }),
        ];
        // Scene gets its own list of the panels, which therefore have to be complete by now. The
        // closing words are given to "pip", who stands on the closing page under that same name.
        return WithCounter(On(Place.Sea, Scene(part, [.. part.panels])), part,
            Page(new Backdrop(Place.Sea, Mood.Evening), Water(),
                AsOne(Friend("bear", -190, Pose.Cheer, .8f, -190).Meant(), Friend(Captain, -60, Pose.Wave, .62f, -150).Meant(), Friend("rabbit", 60, Pose.Cheer, .7f, -190).Meant(), Pic(Duck, 200, -110, 1120).Floating()).Bobs(0, 30, .3f).Bobs(0, 30, 1.6f),
                Flat("wave", 0, -500, 1920, 200, "#4FB1EC", 0), Scenic.Plank(-790, -400, 460, 60), Friend("pip", -720, Pose.Cheer, 1.1f, -380).Meant()))
            .Ends("pip", "Our new ship is here! Quack, quack! All aboard!");

        // A day that stands on the quay as a large sheet.
        static Node Day(string name, string day, string date, float x, params IEnumerable<Node> happens)
        {
            // A function rather than a variable, because the sheet is needed twice and each use
            // gets its own nodes.
            Node Sheet() => AsOne(CalendarPage(day, date, x, -155, 310), Panel("sign", x, -366, 350, 84, Color.White, Text(name, 58, 0, 0, 330, weight: 800)));
            // Days without happenings simply show the sheet again. For "next week" a ship sails in
            // as well: Friday the 4th plus seven days is Friday the 11th.
            return Spot(name, x, -200, 380, 430, Sheet(), [.. happens, Sheet()]);
        }

        // Not static, since it uses hung. For the stationery, Instead points at the very node that
        // hangs on the page, so a copy would not do. The loose rubber and ruler start at the same
        // positions and sizes as in hung, at x -90 and 190, and have to be changed along with it.
        // The other two containers pass null here.
        Node Load(string name, Color colour, float x, Node inside) =>
            Spot(name, x, -199, 600, 290, AsOne(OpenContainer(colour, x, -199, 570), inside), OpenContainer(colour, x, -199, 570), inside.Copy(),
                name == "stationery" ? AsOne(new Instead { of = hung }, Pic("rubber", -90, 190, 210).Floating().Moves(-70, -230, .1f, .6f), Pic("📏", 190, 190, 250).Floating().Moves(80, -210, .3f, .6f)) : null);

        // One of three places side by side: two harbours and a bedroom.
        static Node Third(string name, float x, Mood hour, Node? ship, Node? then, Node ashore, Node? happy = null)
        {
            // Thirds 630 wide stand 642 apart, which leaves a gap of 12. Without a happy figure
            // the one ashore is copied, so that the same node isn't placed in both pictures.
            return Spot(name, x, 0, 630, World.Height, Seen(ship, ashore), Seen(then, happy ?? ashore.Copy()));

            // A null ship turns the picture into a bedroom without water or quay, as for "sleep".
            // This is decided separately for before and after, so give both ships or neither, or
            // the place would change on the click. Ship and figure are positioned from the middle
            // of the third, not of the page.
            Node Seen(Node? ship, Node ashore) => Group("harbour", x, 0, 630, World.Height, new Mask(), Landscape(new(ship is null ? Place.Bedroom : Place.Sea, hour)), ship is null ? null : AsOne([Water(), ship, .. Quay()]), ashore);
        }
    }
}
