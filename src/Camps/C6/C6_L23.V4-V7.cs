/*
 * Builds four picture games about getting around town, each returned by its own method as one
 * finished node tree. V4 asks which waiting car is meant, V5 asks for a way to go by card, V6
 * takes a word out of a sentence, and V7 has a word spelled on a sign. Each method creates its own
 * part object and writes its texts and pictures as rows in question order, so a row's position
 * ties its picture to its text. The pictures revealed by an answer are built up front, along with
 * those that wait.
 */
using static Kestova.Camps.Traffic;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Ducks on the crossing, and many ways round them.
public sealed partial class C6_L23
{
    /// <summary>
    /// The gaps between the ducklings grow with size, but the first 90 does not. At size 1.1 one
    /// step is 187, so the three follow at x + 277, x + 464 and x + 651, each at .6 of the big
    /// duck's size.
    /// </summary>
    static IEnumerable<Node> Ducks(float x, float y = NearFeet, float size = 1.1f, Pose pose = Pose.Walk) =>
        [Friend("🦆", x, pose, size, y), .. Enumerable.Range(1, 3).Select(i => Friend("🐥", x + 90 + i * 170 * size, pose, size * .6f, y))];

    // White stripes from one pavement to the other.
    static Node Crossing() => AsOne([Flat("road", 0, -400, 1960, 420, "#8D97AB", 0), .. SideBySide(6, 210).Select(x => Cut("M -40 -190 L 50 -190 L 80 190 L -80 190 Z", 8, Color.White).At(x, -400))]);

    /// <summary>It comes towards the child, and one looks its driver in the face.</summary>
    static Node Oncoming(string name, float x, Feeling feels, params IReadOnlyList<string> inside)
    {
        // Shares the width out evenly and centres the row on 0. Two heads in 394 get 197 each, at
        // -98.5 and 98.5; a single head lands on 0. Heads scale with the window height, .6 at 254
        // and about .51 at 218. With nobody inside there are no windows, and nothing is divided by
        // zero.
        IEnumerable<Node> Behind(float y, float width, float height) =>
            inside.Select((who, i) => Window(who, (i - (inside.Count - 1) / 2f) * width / inside.Count, y, width / inside.Count, height, .6f * height / 254, feels));
        // The order makes the picture: first the bus, then the paint, stripe and lamps over it,
        // and the windows last, or the paint would hide the heads. Without a body colour the paint
        // is left out and the plain bus remains.
        Node Coach(Color? body = null) => AsOne(
        [
            Pic("🚍", 0, 305, 700).Floating(),
            .. body is { } paint ? [Box(0, 332, 486, 530, 80, paint.Lighter(.1f), paint.Darker(.1f)), Box(0, 190, 486, 26, 0, Color.White), .. new[] { -185, 185 }.Select(x => Oval(x, 125, 80, 80, "#FFF6D0"))] : Array.Empty<Node>(),
            .. Behind(352, 394, 254),
        ]);
        // A name not listed here gets the plain coach. That is how "bus" is drawn, and a misspelt
        // name would look like a bus as well. The taxi's picture sits in a masked group 270 high,
        // so just that strip of it shows below the drawn cabin and its windows.
        return AsOne(name switch
        {
            "fire engine" => AsOne(Pill("light", 0, 610, 170, 90, "#3D9BFF"), Coach("#E5383B")),
            "post van" => AsOne(Coach("#8E6FE8"), Pic("✉️", 0, 125, 190)),
            "tram" => AsOne([Cut("M -150 -20 L -110 -20 L -190 400 L -260 400 Z", 0, "#5B6E91"), Cut("M 150 -20 L 110 -20 L 190 400 L 260 400 Z", 0, "#5B6E91"), Pic("🚊", 0, 292, 780).Floating(), .. Behind(400, 337, 218)]),
            "taxi" => AsOne([Box(0, 350, 360, 320, 90, "#FFCB45", "#F0A92E"), .. Behind(350, 290, 230), Group("front", 0, 120, 560, 270, new Mask(), Pic("🚖", 0, 159, 640)),
                Box(0, 540, 200, 80, 24, Color.White), Text("TAXI", 56, 0, 540, 200, 80, weight: 800)]),
            _ => Coach(),
        }).At(x, -215);
    }

    /// <summary>
    /// Five questions come out of Waits, each with three cars of which one is meant, and four tale
    /// pages go with them. The text, the car, its place in the row and the scene that follows all
    /// stand in one Waits call, so a question can be changed in one spot.
    /// </summary>
    public Node V4()
    {
        // Three drivers wait for the ducks, who have time. One sees how it ends for whoever may go.
        static QuestionPage Waits(string line, string car, string reply, int at, string others, Place where, Mood hour, Node ducks, string[] heads, params IPiece?[] then)
        {
            // The names must be parted by exactly a comma and one space, since Oncoming and Who
            // compare them whole.
            List<string> cars = [.. others.Split(", ")];
            // With two others, at may be 0, 1 or 2, and a larger number throws. "taxi, bus" with
            // the fire engine at 1 gives taxi, fire engine, bus.
            cars.Insert(at, car);
            // They are at the edge: now left, now right.
            var aside = at == 2 ? -1 : 1;
            // Gives a driver to a car for which no heads were named. The post van gets the bear by
            // falling through, as would a new name.
            static string Who(string name) => name switch { "fire engine" => "rabbit", "bus" => "panda", "tram" => "🐱", "taxi" => Driver, _ => "bear" };
            // The row shifts by 200 to leave room for the ducks. With at 0 or 1 the cars stand at
            // -700, -200 and 300 and the ducks at 750; with at 2 they stand at -300, 200 and 700
            // and the ducks at -750. False sorts before true, so the car that is meant comes last
            // and lies over its neighbours, while the other two keep their order.
            return new(line, car, View(where, hour, 1.3f, at * 200 - 200, 60, [Flat("road", 0, -340, 1960, 560, "#8D97AB", 0), Stripes(), .. cars.Select((name, i) => (name, X: i * 500 - 500 - aside * 200)).OrderBy(c => c.name == car).Select(c =>
            {
                // Named heads ride just in the car that is meant; an empty list falls back to Who.
                // The other drivers look bored, and a lone fox sleeps, which is what the taxi
                // question tells.
                var there = Oncoming(c.name, c.X, c.name != car ? Feeling.Bored : heads is ["fox"] ? Feeling.Asleep : Feeling.None, c.name == car && heads.Length > 0 ? heads : [Who(c.name)]);
                // The ducks and the scene that follows belong to the right car's spot alone. That
                // scene opens with a fresh landscape of the same place and hour, so it covers the
                // waiting cars before the new pieces are laid on it.
                return c.name == car ? Spot(c.name, c.X, 60, 470, 560, AsOne(there, ducks.At(aside * 750, -420)), [Landscape(new(where, hour), 1.5f, 200 - at * 200, 60), .. then]) : Spot(c.name, c.X, 60, 470, 560, there);
            })]), reply);
        }

        // White stripes from one pavement to the other.
        static Node Stripes() => AsOne(SideBySide(7, 290).Select(x => Cut($"M {Point(x * .9f - 60, 270)} L {Point(x * .9f + 60, 270)} L {Point(x * 1.1f + 85, 520)} L {Point(x * 1.1f - 85, 520)} Z", 8, Color.White)));
        // The feet are at 0 here, and Waits sets the whole family down at -420. Only the big duck
        // gets the thing to hold. The third duckling sits at 480, over her head, and comes last so
        // that she doesn't cover it.
        static Node Family(Pose pose, Pose small, Sprite? holds = null) => AsOne([Friend("🦆", 0, pose, 1.35f, 0, holds), .. new[] { -150f, 150 }.Select(x => Friend("🐥", x, small, .6f, -40)), Friend("🐥", 0, small, .5f, 480).Meant()]);

        // Both lists hold five entries, as many as there are Waits pages below. A page more or
        // less changes both counts.
        var part = new C6_L23_V4_quiz { identi = [.. Enumerable.Repeat("right", 5)], identi2 = [.. Enumerable.Repeat("red", 5)] };
        // The questions are built inside the lambda, when By runs it, whereas the tale pages are
        // ordinary arguments and are built before Then is called. Each tale page names its
        // speaker, the line and the view.
        return SteppedTale.Then(new Intro_C6_L23(), By(part, () => AskOnPages(Place.Street, "owl",
                Waits("\"Nee-naw!\" Let the red one through!", "fire engine", "Thank you! Ladder coming!", 1, "taxi, bus", Place.Street, Mood.Day, Family(Pose.Walk, Pose.Walk), [],
                    Car("🚒", -330, 900), Pic("🪜", 150, 170, 650).Turned(-38), Friend("🐥", 60, Pose.Cheer, .65f, 0).Moves(215, 190, .2f, 1), Friend("🦆", 620, Pose.Cheer, 1.3f, -430)),
                Waits("It's taking two children to school.", "bus", "They're singing, and the driver is singing, too.", 0, "post van, taxi", Place.SchoolYard, Mood.Day, Family(Pose.Sing, Pose.Sing), ["mei", "jun"],
                    Rides(Bus, 0, 1150, "panda", "mei", "jun"), Pic("🎶", -560, 330, 260).Comes(.2f), Pic("🎵", 620, 300, 230).Comes(.5f), Friend("🐥", 760, Pose.Sing, .9f, -430)),
                Waits("It can't go round the ducks. It has rails!", "tram", "Ding! One duckling is riding on the roof.", 2, "bus, fire engine", Place.Street, Mood.Evening, Family(Pose.Hold, Pose.Stand, "🧺"), [],
                    Rides(Tram, 60, 980, "🦆"), Friend("🐥", 20, Pose.Cheer, .9f, 240).Meant(), Pic("🔔", -560, 300, 230).Wobbles(18, .2f)),
                Waits("It's yellow, and Fox is asleep in it.", "taxi", "Wake up, Fox! That's forty dollars.", 0, "tram, post van", Place.Beach, Mood.Evening, Family(Pose.Read, Pose.Stand, "📖"), ["fox"],
                    Car(Taxi, 430, 760), Fox(-60, Pose.Mouth, 1.25f).Feels(Feeling.Surprised), Friend(Driver, -560, Pose.Hold, 1.2f, NearFeet), Sign("$40", 760, -60)),
                Waits("It brings letters, and one is for the ducks.", "post van", "\"Dear ducks, please use the bridge.\"", 1, "tram, bus", Place.Park, Mood.Night, Family(Pose.Sit, Pose.Stand), [],
                    Friend("🦆", -330, Pose.Mouth, 1.9f, NearFeet), Pic("✉️", 60, -80, 360), AsOne(Enumerable.Range(0, 3).Select(i => Friend("🐥", 360 + i * 210, Pose.Cheer, .9f, NearFeet)))))),
            ("owl", "Nothing is moving in our town.", View(Place.Street, 1.3f, 0, 60, [.. Stuck(-180), .. new Sprite[] { Taxi, Bus, "🚗" }.Select((car, i) => Car(car, i * 640 - 640, 620)), Friend("owl", 0, Pose.UseATelescope, .8f, 0).Meant()])),
            ("owl", "A duck family is sitting on the crossing.", View(Place.Street, 1.3f, 200, 60, [Crossing(), .. Ducks(-480, -430, 1.3f, Pose.Sit), Car(Bus, 880, 620, -330)])),
            ("🦆", "We're not in a hurry.", View(Place.Street, 1.8f, -200, 60, Friend("🦆", -400, Pose.Sit, 2.5f, NearFeet), AsOne(Enumerable.Range(0, 3).Select(i => Friend("🐥", 170 + i * 280, Pose.Sit, 1.15f, NearFeet))))),
            ("owl", "At last she's standing up. Who can go first?", View(Place.Street, 1.3f, 0, 60, [Crossing(), AsOne(Ducks(100, -430, 1.3f)).Moves(-430, 0, .3f, 4), Friend("owl", -730, Pose.Point, 1.2f, -430, wears: "peaked-cap")])))
            .Speaks("🦆", with: "grandma");
    }

    /// <summary>
    /// The pane is 60 smaller than the frame both ways, which leaves a rim of 30 all round. The
    /// thing is 300 wide, so it stays within the 360 of the pane.
    /// </summary>
    static Node ShopWindow(Sprite thing, float x, float y = 200) => AsOne(Box(x, y, 420, 440, 20, Color.White, "#E6D9C4"), Box(x, y, 360, 380, 10, "#DDF3FD", "#AFD9EF"), Pic(thing, x, y - 20, 300));

    /// <summary>The way down to the trains, behind bars.</summary>
    static Node ShutUnderground(float x, float y, float size) => AsOne([Box(0, 0, 330, 420, 40, "#5A6A96", "#43527C"), Box(0, -40, 260, 330, 20, "#1E2440"), Pic("stairs", 0, -60, 230),
        .. SideBySide(6, 46).Select(bar => Box(bar, -40, 14, 330, 6, "#C9D3E6", "#8D97AB")), Pic("🔒", 0, -40, 110), Pic(Underground, 0, 240, 190)]).Sized(size).At(x, y);

    /// <summary>
    /// Each trip carries three views: the question, how the right way goes, and how the nearly
    /// right way goes. They are split into parallel lists below, so a new trip needs all three
    /// views, both replies and its own entry in now.
    /// </summary>
    public Node V5()
    {
        // This height counts inside the group that Trip makes, not in the view. The group is sized
        // 1.25 and set at -268, so -130 comes out at about -430, where V4 puts its ducks' feet
        // too.
        const float feet = -130;
        // Large, with the signs to choose from beside it.
        static Node Trip(Backdrop where, int i, params IEnumerable<IPiece?> with) => View(where, 1.3f + i % 2 * .15f, i * 100 - 250, 60, Group("there", -130, -268, 0, 0, with).Sized(1.25f));
        // Within V5 this hides the By that takes a part and a lambda. The lift of 310 is measured
        // in the group of Trip, like feet.
        static Node By(Sprite car, float x = 0, float size = 820, params IReadOnlyList<string> heads) => AsOne(Rides(car, x, size, heads)).At(0, 310);
        (string Name, Sprite Picture, string Nearly)[] cards =
        [
            ("underground", Underground, "taxi"), ("ferry", Ferry, "tram"), ("on foot", Shoes, "ferry"), ("taxi", Taxi, "underground"), ("tram", Tram, "bus"), ("bus", Bus, "on foot"),
        ];
        (string Line, string Answer, string Reply, string Nearly, Node Asked, Node Then, Node But)[] trips =
        [
            ("The streets are full of cars, and school begins in ten minutes!", "underground", "Whoosh, under all the cars!", "A taxi? Yes, but look at the traffic jam!",
                Trip(new(Place.Street), 0, [AsOne(Stuck()).At(0, 200), Friend("jun", 0, Pose.Hold, 1.05f, feet, "⏰").Feels(Feeling.Worried)]),
                UnderTheStreet(0, [], Train(-160, "jun").At(-1500, 0).Moves(0, 0, .1f, .8f)),
                Trip(new(Place.Street), 0, [AsOne(Stuck()).At(0, 200), By(Taxi, 0, 700, "snail")])),
            // Where it goes, and what isn't to be had, is heard.
            ("Grandpa lives on an island with his goats. I want to visit him!", "ferry", "Toot! The goats are waiting at the harbour.", "On foot? Yes, but you need very long legs!",
                Trip(new(Place.Street), 1, Friend("jun", -330, Pose.Wave, 1.1f, feet), Pic("🎁", 130, 20, 330)),
                Trip(new(Place.Sea), 1, AtSea(-60, Pic(Ferry, 60, 160, 860).Moves(-200, 160, .1f, 1.2f)), Box(610, feet - 80, 640, 160, 20, "#B97B4B"), AsOne(SideBySide(3, 195).Select((x, i) => Friend("🐐", 590 + x, Pose.Cheer, .75f - i % 2 * .15f, feet)))),
                Trip(new(Place.Sea), 1, Friend("jun", 0, Pose.Swim, 1.2f, feet), Friend("🐟", 430, Pose.Stand, 1, feet))),
            ("The bakery is next door. Mmm!", "on foot", "Twelve steps there, and twelve crumbs back.", "By bus? Yes, but you wait ten minutes for ten metres!",
                Trip(new(Place.Street), 2, ShopWindow("🥐", 290, 170), Friend("jun", -250, Pose.Stand, 1.15f, feet).FacingRight().Feels(Feeling.Hungry)),
                Trip(new(Place.Street), 2, Friend("jun", -330, Pose.Eat, 1.1f, feet, "🥐").FacingRight(), Friend(Traffic.Turtle, 330, Pose.Eat, 1.1f, feet, "🥐"), AsOne(Enumerable.Range(0, 12).Select(i => Oval(i * 44 - 242, feet + 46 + i * 7 % 3 * 14, 28, 19, "#E0A04A", "#B9762C")))),
                Trip(new(Place.Street), 2, Pic("🚏", -430, 130, 560), Friend("jun", 100, Pose.SitOnTheGround, 1.2f, feet).Feels(Feeling.Bored))),
            ("It's midnight. The bus is asleep, and the underground is shut.", "taxi", "Good evening! The parrot is sitting at the front.", "The underground? Yes, but it opens at five!",
                Trip(new(Place.Street, Mood.Night), 3, Friend("jun", -330, Pose.Shrug, 1.1f, feet).FacingRight().Feels(Feeling.Tired), Pic("🧳", 60, 20, 330), Pic("🧳", 360, 20, 330), Friend("🦜", 360, Pose.Stand, .8f, 170).Meant()),
                Trip(new(Place.Street, Mood.Night), 3, By(Taxi, -100, 820, "🦜", "jun"), Turtle(460, Pose.Walk, .8f, y: feet)),
                Trip(new(Place.Station, Mood.Night), 3, ShutUnderground(230, 95, 1.15f), Friend("jun", -400, Pose.Carry, 1.1f, feet, "🧳").Feels(Feeling.Tired))),
            ("We want rails, and we want to look into the shops.", "tram", "Left: hats. Right: cakes!", "The bus? Yes, but it has no rails.",
                Trip(new(Place.Street), 4, Friend("jun", -330, Pose.Point, 1.1f, feet), Friend("mei", 230, Pose.Eyes, 1.1f, feet), Flat("rails", 0, feet - 20, 1960, 20, "#5B6E91", 0)),
                Trip(new(Place.Street), 4, ShopWindow("👒", -330, 410), ShopWindow("🍰", 330, 410), By(Tram, 0, 640, "jun", "mei")),
                Trip(new(Place.Street), 4, By(Bus, 0, 820, "jun"), Pic("❓", 480, 330, 230))),
            ("There are no rails here, but the number five stops at our door.", "bus", "I'm on the bus, and Bear is sitting beside me.", "On foot? Yes, but your feet are tired.",
                Trip(new(Place.Garden), 5, Pic("🏠", 0, 170, 700).Floating(), Friend("jun", -430, Pose.Wave, 1, feet), Friend("bear", 370, Pose.Wave, .9f, feet)),
                Trip(new(Place.Garden), 5, By(Bus, 130, 820, "jun", "bear"), Turtle(-470, Pose.Walk, .8f, y: feet)),
                Trip(new(Place.Garden), 5, Friend("jun", 0, Pose.Walk, 1.15f, feet).Feels(Feeling.Tired), Friend(Traffic.Turtle, -500, Pose.Wave, 1, feet))),
        ];
        // The lists run in step with trips, and an index in now counts the cards in their order
        // above. The heights come in pairs: underground and on foot at 230, taxi and tram at -45,
        // ferry and bus at -320. So "0,3,1" shows underground, taxi and ferry at 230, -45 and
        // -320. Moving a card to another height means checking now again.
        var part = new C6_L23_V5
        {
            problems = [.. trips.Select(t => Ask(t.Line, t.Answer))],
            rightText = [.. trips.Select(t => t.Reply)],
            rightText_audio = Spoken(trips.Select(t => t.Reply)),
            wrongText = [.. trips.Select(t => t.Nearly)],
            wrongText_audio = Spoken(trips.Select(t => t.Nearly)),
            question_sprite = [.. trips.Select(_ => (Sprite?)null)],
            // What is nearly right is right by its description.
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture, _description = trips.FirstOrDefault(t => NearlyOf(t.Answer) == c.Name).Answer })],
            cardTransList = [.. cards.Select(c => CardNode(c.Name, 275, 262, 770, c.Name switch { "underground" or "on foot" => 230, "taxi" or "tram" => -45, _ => -320 }))],
        };
        // A card whose face has no "Image" is passed over, but the face itself has to be there.
        foreach (var card in part.cardTransList) card["face"].Child("Image")?.Fill(12);
        // Views keeps the order of trips, so all three sets have the same page at the same index.
        part.question_obj = Views(trips.Select(t => t.Asked));
        // This must exist before the Instead is added to it below.
        part.right_obj = Later(Views(trips.Select(t => t.Then)));
        part.wrong_obj = Later(Views(trips.Select(t => t.But)));
        // The right one, the one that is nearly right, and another: no two of them at the same height.
        string[] now = ["0,3,1", "1,2,3", "2,5,3", "3,0,5", "4,5,0", "5,2,4"];
        // One node holds all the cards, so a single Instead can stand in for the lot. It has to be
        // made before that Instead, and the same node is then given to the scene.
        var choices = AsOne(part.cardTransList);
        // One sees how it goes without them.
        part.right_obj.Add(new Instead { of = choices });
        // The 770 in from is the x that CardNode was given for each card, so the two numbers
        // change together.
        return On(Place.River, Scene(part, [part.question_obj, part.right_obj, part.wrong_obj, AsOne(new AFewAtATime { things = part.cardTransList, from = 770, now = now }), choices]));

        // Each pair has to agree with the trip's Nearly line and its last view. For "taxi" that is
        // the underground, which the line says opens at five. The bus is the case that falls
        // through to "on foot".
        static string NearlyOf(string answer) => answer switch { "underground" => "taxi", "ferry" => "on foot", "on foot" => "bus", "taxi" => "underground", "tram" => "bus", _ => "on foot" };
        // Every page goes through Later, and the one TurnsWithQuestions beside them serves the
        // whole group. The pages need the same number and order as the questions.
        static Node Views(IEnumerable<Node> pages) => Group("views", 0, 0, World.Width, World.Height, [new TurnsWithQuestions(), .. pages.Select(Later)]);
    }

    /// <summary>
    /// The word in square brackets is the gap. A page that changes with the answer gives Until the
    /// waiting picture first and what replaces it after that.
    /// </summary>
    public Node V6()
    {
        // The earth reaches from -570 to -30 and the tunnel from -395 to -65, so 35 of earth stays
        // above the tunnel as its roof. The earth comes first, or it would bury the tunnel.
        static Node[] Below() => [Flat("earth", 0, -300, 2600, 540, "#B98458", 0), Flat("tunnel", 0, -230, 2600, 330, "#4A4258", 0)];
        // They have cake, and then the train comes: everything hops.
        static Node AtTheCafe()
        {
            // The stool stands 55 higher than the guest's y and comes first, so the guest sits in
            // front of it.
            static Node Guest(string who, float x, float y) => AsOne(Near("stool", x, y + 55, 190), Friend(who, x, Pose.Sit, .78f, y));
            // Called once for each state, so the waiting picture and the one with the train have
            // guests of their own, and only the cake differs.
            static Node Cake(Node cake) => AsOne(Guest("mei", -460, -30), Guest("pip", 290, -30), cake);
            // At first there are just two lamps in the dark of the tunnel. Then the train replaces
            // them, and the cake jumps from 260 to 385 and tilts by 9.
            return AsOne([Landscape(new(Place.Street, Mood.Evening), 1.6f, 200, 200), Box(-85, 50, 300, 150, 20, "#E8B98A", "#C98F5E"), .. Below(),
                Until(AsOne(Cake(Pic("🎂", -85, 260, 300)), Glow(-760, -230, 300), Oval(-800, -230, 70, 70, "#FFF6D0"), Oval(-690, -230, 70, 70, "#FFF6D0")),
                    Pic("scenery/train", -170, -240, 1620).Floating(), Cake(Pic("🎂", -85, 385, 300).Turned(9)), Pic("💨", -230, 190, 130), Pic("💨", 60, 190, 130).Mirrored())]);
        }
        var part = new C6_L23_V6();
        // The underground page holds two pictures, "told" and "asked". The loop below finds them
        // in the last entry of part.quizItemsList and leaves only "asked" active, so it has to
        // come after this call. Those two names must stay as they are, or the loop finds nothing
        // to switch.
        var scene = FillTheGaps(part,
            ("Listen! Here comes our town.", Page(Place.Street, Friend("pip", -560, Pose.Listen, 1.4f), Car(Tram, 0, 600, Ground), Car(Bus, 620, 600, Ground), Pic("🎶", -230, 330, 190))),
            "The road sign is broken. Put the words back!",
            ("The [underground] hums below our feet.",
                Page(Place.Street, Named("told", AsOne([Friend("mei", -430, Pose.Listen, .85f, -20), Friend("pip", 430, Pose.Jump, .95f, -20), .. Below(), Pic("scenery/train", -170, -240, 1620).Floating()])), Later(Named("asked", AtTheCafe())))),
            ("<by=mei>I go [on foot], and my dog chooses the way.", Page(Place.Park, Friend("mei", -30, Pose.Walk, 1.25f).FacingRight(), Friend("🐕", 420, Pose.Walk, 1.25f).FacingRight(), Friend(Traffic.Turtle, -560, Pose.Stand, 1.2f).FacingRight())),
            ("A [tram] has rails, and it waits for ducks.", Page(Place.Street, [Flat("rails", 0, Ground, 1960, 16, "#5B6E91", 0), Until(AsOne([Car(Tram, 400, 760, Ground), .. Ducks(-690, Ground, 1.1f)]), AsOne(Rides(Tram, 0, 860, "🦆", "🐥")).At(0, Ground + 440))])),
            ("Gulls ride on the [ferry] for free.",
                Page(Place.Sea, AtSea(-200, Pic(Ferry, -60, 90, 1150)),
                    Until(AsOne(SideBySide(3, 230).Select((x, i) => Pic("flying-gull", x - 330, 380 + i % 2 * 40, 230))),
                        AsOne(SideBySide(3, 190).Select(x => Pic("flying-gull", x - 230, 240, 230)))))),
            ("Nobody is moving in this [traffic jam], so Dad is knitting a sock.",
                Page(Place.Street, [AsOne(Stuck()).At(0, 60), Cord("#7C8AA8", 8, new(-960, 350), new(0, 300), new(960, 350)), Friend("dad", 0, Pose.Hold, 1.1f, holds: "🧶"),
                    Pic("🧦", 330, 230, 230), Then(Pic("🧦", -330, 230, 230), Pic("🧦", -600, 230, 230))]).In(Mood.Evening)),
            ("The yellow [taxi] waits for tired feet.",
                Page(Place.Street, Pic("✈️", -560, 360, 330),
                    Until(AsOne(Car(Taxi, 330, 760, Ground), Pic("🧳", -730, -190, 380), Friend("grandpa", -400, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Tired)),
                        AsOne(Rides(Taxi, 100, 860, "grandpa")).At(0, Ground + 440))).In(Mood.Night))).GoOn();
        // What was told first is asked last, at another hour.
        foreach (var node in part.quizItemsList[^1].Tree().Where(node => node.Name is "told" or "asked").ToArray()) node.Active = node.Name == "asked";
        // One triple for each sentence, in the order of the sentences, with the missing word
        // first. A sentence that is added or moved needs its triple in the same position.
        return scene.Among(("underground", "bus", "ferry"), ("on foot", "by car", "by boat"), ("tram", "bus", "lorry"), ("ferry", "train", "tram"), ("traffic jam", "race", "ferry"), ("taxi", "boat", "bike"));
    }

    /// <summary>
    /// One row of words feeds the problems, the picture and the keys of a question, so these can't
    /// drift apart.
    /// </summary>
    public Node V7()
    {
        const float feet = -170;
        // Rides is set 440 above the ground, as in V6, which makes 270 here. Each call builds new
        // nodes: the car that waits is empty, and the one that sets off has heads in it.
        static Node Comes(Sprite car, params IReadOnlyList<string> heads) => AsOne(Rides(car, 0, 980, heads)).At(0, 440 + feet);
        // The word is painted on whatever goes there.
        static Node Board() => Flat("sign", 0, -5, 540, 140, "#2F7FD6", 36);
        // Reaches from -190 to -30, and the board begins at -75, so the post's upper end is hidden
        // once Board is laid over it.
        static Node Post() => Box(0, -110, 34, 160, 10, "#8D97AB");
        // Called twice for the ferry, so the ship that waits and the ship that sails are separate
        // nodes, and hiding one leaves the other.
        static Node OnTheSea() => AtSea(-125, Pic(Ferry, 0, 170, 1020));
        // She is ahead of them all.
        static Node First() => InHerShoes(false).At(-660, feet).Moves(-730, feet, .1f, 2);
        // Its letters are among five. The thing waits, and with the last letter it sets off.
        (string Word, string Letters, string Line, string Reply, Backdrop Where, Node Waits, IPiece?[] Goes)[] words =
        [
            ("BUS", "SABUT", "It's long, and it doesn't need rails.", "B, U, S! Get on, please!", new(Place.Street), Comes(Bus), [Comes(Bus, "bear", "rabbit"), First(), Pic("💨", 640, -60, 300).Comes(.3f)]),
            ("TRAM", "MRIAT", "Ding, ding! It needs rails.", "Tram! Four letters, a hundred seats.", new(Place.Street, Mood.Evening), Comes(Tram), [Comes(Tram, "panda", "owl"), First(), Pic("🔔", 640, 230, 300).Wobbles(20, .1f)]),
            ("TAXI", "IXOTA", "You wave, and it stops.", "Taxi! To the zoo, please.", new(Place.Street), Comes(Taxi), [Comes(Taxi, Driver, "fox"), First()]),
            ("FERRY", "YEFUR", "It's a ship for cars.", "Ferry! Mind the gulls.", new(Place.Sea), OnTheSea(), [OnTheSea(), Pic("flying-gull", -560, 330, 300).Comes(.2f), Pic("flying-gull", 600, 260, 300).Comes(.4f)]),
            ("FOOT", "TOBEF", "It's at the end of your leg.", "Foot! Shoe on, and off we go.", new(Place.Hills),
                AsOne(Post(), Turtle(-620, Pose.Stand, 1.2f, y: feet), Pic("🦶🏻", 560, -10, 380)),
                [Post(), Turtle(-500, Pose.Walk, 1.2f, y: feet).Moves(-560, feet, .1f, 2), Pic(Shoes, 560, -50, 400)]),
        ];
        // Has the same centre and size as Board, so the typed letters stand on the sign. Move one
        // and the other must follow.
        var input = Text("", 125, 0, -5, 540, 140, Color.White, weight: 800);
        // The label has to exist before the part, and the part before the keys, since each key
        // calls its OnButtonClick.
        var part = new C6_L23_V7 { talks = [new()], input = input.Get<Label>(), problems = [.. words.Select(w => AskAndReply(w.Line, w.Word, w.Reply))] };
        // Five letters stand at -500, -250, 0, 250 and 500, with 30 between the keys; another
        // count would put the row off centre. Each letter has one key, even where the word needs
        // it twice, like the R in FERRY.
        Node Key(char letter, int i) => Panel($"{letter}", i * 250 - 500, -295, 220, 200, "#FFE08A", Text($"{letter}", 150, 0, 0, 220, 200, weight: 800), WrongSign(130)).Calls(part.OnButtonClick);
        // Board comes twice for each word, because the pieces in Goes lie over the first one and
        // would hide the sign. The input is listed last, so the letters stay on top of every
        // word's picture.
        return On(Place.Street, Scene(part,
            View(Place.Street, 1.5f, 0, 60, InHerShoes(false).Sized(1.7f).At(-430, NearFeet), Car(Bus, 430, 800)),
            Named("QuizPanel", Group("", 0, 0, World.Width, World.Height, words.Select((w, i) => Later(Group(w.Word, 0, 0, World.Width, World.Height,
                [Landscape(w.Where, 1.5f + i % 2 * .1f, i * 130 - 260, 160), w.Waits, Board(), Later("right", AsOne([new Instead { of = w.Waits }, .. w.Goes, Board()])), .. w.Letters.Select(Key)]))))),
            input));
    }
}
