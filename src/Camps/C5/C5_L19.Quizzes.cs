using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// "This is the zoo!" says Pip at the end of every road.
public sealed partial class C5_L19
{
    /// <summary>Where they arrive: the car, and what is wrong there.</summary>
    static Node[] Arrives(Place place, Mood mood, bool back, params IEnumerable<IPiece?> with) => Arrives(back ? 330 : -330, place, mood, back, with);

    static Node[] Arrives(float x, Place place, Mood mood, bool back, params IEnumerable<IPiece?> with) =>
        [Landscape(new(place, mood), 1.4f, 0, 50), AsOne([place == Place.Party ? HoleInTheWall(x - 60) : null, Car(x, -430, 1.25f, back, "fox", "pip"), .. with])];

    static Node Sign(string way, float x, float y, params IEnumerable<IPiece?> found)
    {
        Node Arrow() => AsOne(way == "straight ahead" ? AsOne(Plank(-190, 20, 22, 330), Plank(190, 20, 22, 330), Plank(0, 190, 420, 24)) : Plank(x, y - 190, 26, 200),
            Pic(way switch { "left" => "⬅️", "right" => "➡️", "turn round" => "↩️", _ => "⬆️" }, x, y, 262).Floating());
        return Spot(way, x, y, 290, 290, Arrow(), found.Any() ? found : [Arrow()]);
    }

    /// <summary>A crossing with a thing at the end of each road, and its sign. The right sign takes the car there.</summary>
    static Node Crossing(string right, (Place Place, Mood Mood) there, Sprite left, Sprite ahead, Sprite onTheRight, Node[] arrives) => Ahead(there.Place, there.Mood, "lar",
    [
        Pic(ahead, 0, 350, 300).Floating(), Pic(left, -740, 200, 430), Pic(onTheRight, 740, 200, 430),
        FromBehind(0, -330),
        .. new[] { ("left", -520f, -70f), ("straight ahead", 0, 60), ("right", 500, -70), ("turn round", 780, -270) }.OrderBy(end => end.Item1 == right).Select(end => Sign(end.Item1, end.Item2, end.Item3, end.Item1 == right ? arrives : [])),
    ]);

    public Node V5() => AskOnPages(Place.Street, "fox",
        new("Fox smells bread! Where do we turn?", "right",
            Crossing("right", (Place.Street, Mood.Day), "🏫", "🎪", "🥖", Arrives(Place.Market, Mood.Day, false, Friend("👨🏻‍🍳", 520, Pose.Hold, 1.35f, -430, "🥖"))), "Right! And that's right."),
        new("I hold the wheel. What do I do?", "drive",
            In(Place.Street, Mood.Day, 1.4f, 0,
                [Street(), .. new[] { ("swim", -600f), ("sleep", 600f) }.Select(a => Spot(a.Item1, a.Item2, -60, 480, 560,
                    AsOne(Box(a.Item2, -60, 500, 480, 40, Color.White), Pic(Doing("fox", a.Item1 == "swim" ? Pose.Swim : Pose.SleepInBed), a.Item2, -60, 440).Floating()))),
            Spot("drive", 0, -60, 520, 600, AsOne(Box(0, -60, 500, 480, 40, Color.White), Pic(Doing("fox", Pose.Drive), 0, -60, 440).Floating()),
                [.. Arrives(Place.Hills, Mood.Day, false, Pic("💨", -800, -230, 260).Floating())])]), "I drive, and the wind is in my ears."),
        new("Pip can see the balloons of the party. No bends, no corners!", "straight ahead", Crossing("straight ahead", (Place.Hills, Mood.Evening), "🌳", "🎈", "🏫",
            Arrives(Place.Party, Mood.Day, false, Pic("🎂", 560, -170, 520), Friend("panda", 130, Pose.Mouth, 1.1f, -430).Feels(Feeling.Surprised))), "Straight ahead, like a train! Is this the zoo?"),
        new("Quack! Duck is waiting at her pond. Where do we turn?", "left",
            Crossing("left", (Place.Park, Mood.Day), "🦆", "🏰", "🎡", Arrives(Place.River, Mood.Day, true, Flat("water", 0, -420, 1960, 300, "#5CC4F0", 0), Pic("🦆", -480, -120, 460))), "Left! Splash!"),
        new("Oops! My lunch is at home. It's behind us.", "turn round", Crossing("turn round", (Place.Forest, Mood.Day), "🌲", "🦁", "🌳",
            Arrives(Place.Kitchen, Mood.Day, true, Friend("mum", -500, Pose.Hold, 1.35f, -430, "🍜").FacingRight().Feels(Feeling.Surprised))), "Turn round! My noodles are waiting."));

    // The right word lets the car drive there.
    public Node V6()
    {
        static Node Reads(string right, string others, Node page, Node waits, params IEnumerable<IPiece?> happens)
        {
            page.Add(waits);
            foreach (var board in Boards(right, [.. others.Split(", ").Append(right).Order()], [AsOne([new Instead { of = waits }, .. happens])])) page.Add(board);
            return page;
        }
        static Node Side(float x, bool back) => Car(x, -210, .95f, back, "fox", "pip");
        Node Behind(float x = -150) => FromBehind(x, -330, 1.05f);
        return AskOnPages(Place.Street, "pip",
            new("Where's the bus stop? Turn [left]!", "left", Reads("left", "right, drive", Ahead(Place.Street, Mood.Day, "lr", Pic("🚏", -680, 180, 470), Friend("duck", 130, Pose.Wave, .8f, -20)),
                Behind(), Side(0, true).Moves(-330, -210 - Kit.Ground * .95f, .1f, 1.2f)), "The bus stop is on the left."),
            new("No corner, no traffic lights! Go [straight ahead]!", "straight ahead", Reads("straight ahead", "left, turn round", Ahead(Place.Hills, Mood.Day, "a", Pic("🌲", -640, 190, 480), Pic("🌲", 330, 190, 480)),
                Behind(0), Oval(0, 60, 1100, 300, "#7CCBF7", "#3FA2E6"), Pic("🦆", -240, 200, 330).Wobbles(8, .3f), FromBehind(0, -150, .8f)), "Straight ahead is a pond. Stop!"),
            new("Mmm, what smells so good? Turn [right]!", "right",
                Reads("right", "left, straight ahead", Ahead(Place.Market, Mood.Day, "lr", Friend("👨🏻‍🍳", 350, Pose.Hold, .8f, -30, "🥖"), Pic("🌳", -700, 200, 460)),
                    Behind(-200), Side(-420, false).Moves(0, -210 - Kit.Ground * .95f, .1f, 1.2f)), "Turn right, and you can smell the bread."),
            new("Stop! We've forgotten somebody. Please [turn round]!", "turn round",
                Reads("turn round", "right, drive", In(Place.Farm, Mood.Evening, 1.4f, 0, Street()), AsOne(Friend("🐄", -780, Pose.Wave, .5f, -290).Feels(Feeling.Sad), Car(130, -430, 1.15f, false, "fox", "pip")),
                    Car(230, -430, 1.1f, true, "fox", "pip"), Friend("🐄", -430, Pose.Cheer, 1.1f, -430), Pic("❤️", -130, 330, 200).Floating().Comes(.3f)), "Turn round! Who is behind you?"),
            new("Everybody is in the car. Now Grandpa can [drive].", "drive", Reads("drive", "left, turn round", In(Place.Hills, Mood.Day, 1.4f, 0, Street()), Car(-200, -430, 1.4f, false, "grandpa"),
                Car(-480, -430, 1.1f, false, "grandpa"), Friend("snail", 160, Pose.Cheer, 1.1f, -430).Moves(260, -430, .2f, 2), Pic("💨", -80, -330, 230).Floating()), "Grandpa drives slowly. Snail is faster."));
    }

    /// <summary>At the end of each road somebody waits with an arrow. The right one takes the car there.</summary>
    static Node Signs(string right, Place place, Mood mood, string friends, Node[] arrives)
    {
        string[] who = friends.Split(' '), ways = [.. new[] { "left", "straight ahead", "right", "turn round" }.Where(way => way == right || way != (right == "turn round" ? "straight ahead" : "turn round"))];
        Node Holds(int i)
        {
            var (x, feet, size) = ways[i] switch { "left" => (-690f, -70f, .95f), "right" => (690, -70, .95f), "turn round" => (470, -430, .95f), _ => (0, 60, .78f) };
            Node Both() => AsOne(Friend(who[i], x, Pose.Stand, size, feet), Pic(ways[i] switch { "left" => "⬅️", "right" => "➡️", "turn round" => "↩️", _ => "⬆️" }, x, feet + 150 * size, 270).Floating());
            return Spot(ways[i], x, feet + 230 * size, 340, 470 * size, Both(), ways[i] == right ? arrives : [Both()]);
        }
        return Ahead(place, mood, right == "turn round" ? "lr" : "lar", [FromBehind(-60, -330, 1.05f), .. Enumerable.Range(0, 3).OrderBy(i => ways[i] == right).Select(Holds)]);
    }

    public Node V8()
    {
        static Node Thing(string name, Sprite look, float x, float size = 430, params IEnumerable<IPiece?> found) => found.Any()
            ? Spot(name, x, -60, size, size, Pic(look, x, -60, size).Floating(), found) : Spot(name, look, x, -60, size, thing => thing.Floating());
        var upside = Friend("pip", -640, Pose.Shrug, 1.25f, -430).Feels(Feeling.Shy);
        var quiz = AskOnPages(Place.Street, "pip",
            new("Turn left. Which arrow is it?", "left", Signs("left", Place.Circus, Mood.Day, "🦁 🤡 🐵", Arrives(Place.Circus, Mood.Day, true, Friend("🦁", -480, Pose.Cheer, 1.3f, -430))), "Left! But this is the circus."),
            new("Go straight ahead. Which arrow is it?", "straight ahead", Signs("straight ahead", Place.Farm, Mood.Day, "🐷 🐮 rabbit",
                Arrives(Place.Farm, Mood.Day, false, Friend("🐔", -330, Pose.Sit, .6f, 90).Meant(), Friend("🐄", 560, Pose.Stand, 1.2f, -430))), "Straight ahead! Moo, this is a farm."),
            new("The zoo is on the right. Turn …", "right", Signs("right", Place.Zoo, Mood.Day, "🐵 🐯 panda",
                Arrives(Place.Zoo, Mood.Day, false, Friend("🐘", 480, Pose.Water, 1.35f, -430), Pic("💦", -130, 330, 330).Floating())), "Right! Splash! Hello, Elephant!"),
            new("The road ends in the river. What now?", "turn round", Signs("turn round", Place.River, Mood.Day, "🐸 duck owl",
                Arrives(Place.River, Mood.Day, true, Flat("water", 0, -470, 1960, 200, "#5CC4F0", 0), Friend("🐸", -560, Pose.Cheer, 1.1f, -400))), "Turn round! The river is wet."),
            new("It has four wheels, and Fox loves it.", "car", In(Place.Street, Mood.Day, 1.4f, 0, Street(), Thing("boat", "⛵", -600), Thing("bike", "🚲", 620),
                Spot("car", 0, -160, 620, 520, Car(0, -430, .95f, false), Landscape(new(Place.Street), 1.4f, 0, 50), Street(), Car(100, -430, 1.3f, false),
                    Friend("fox", -430, Pose.Hug, 1.3f, -430).FacingRight().Feels(Feeling.Happy), Pic("❤️", -60, 330, 230).Floating())), "Fox loves his little car."),
            new("No, Fox, not left! The other way!", "right", Signs("right", Place.Street, Mood.Evening, "bear panda rabbit",
                Arrives(Place.Party, Mood.Day, false, Pic("🎂", 530, -150, 560), Friend("panda", 100, Pose.Cheer, 1.1f, -430))), "Right! Hello, Panda! Hello, cake!"),
            new("Pip, don't hold it upside down!", "map", In(Place.Park, Mood.Day, 1.5f, 0, upside, Thing("ball", "⚽", -170, 360), Thing("balloon", "🎈", 790, 360),
                Spot("map", 330, 0, 640, 480, Upside(Map(330, 0, 430)), Upside(Map(330, 0, 430)).Turns(0, .1f, .8f))), "Oh! Now I can read it."),
            new("It's red. Wait until it's green!", "traffic light", In(Place.Street, Mood.Day, 1.4f, 0, Street(), Thing("house", "🏡", -600), Thing("tree", "🌳", 640),
                Spot("traffic light", 0, 30, 400, 700, Pic("traffic light red", 0, 30, 620).Floating(), Landscape(new(Place.Street), 1.4f, 0, 50), Street(),
                    Pic("traffic light red", -600, 60, 760).Floating().Leaves(1.3f), Pic("traffic light green", -600, 60, 760).Floating().Appears(1.3f),
                    Car(-60, -430, 1, false, "fox", "pip").Moves(260, -430 - Kit.Ground, 1.5f, 1.2f))), "It's green. Off we go!"),
            new("No, Fox, not right! The other way!", "left", Signs("left", Place.Snow, Mood.Snow, "🐧 🐻‍❄️ owl", Arrives(Place.Snow, Mood.Snow, true, Pic("⛄", -500, -80, 640))), "Left! Brrr! It's cold here."),
            new("Mum is waving at the door. Where are we?", "house", In(Place.Garden, Mood.Evening, 1.4f, 0, Thing("school", "🏫", -620, 460), Thing("circus", "🎪", 640, 460),
                Spot("house", 0, 0, 620, 760, AsOne(Pic("🏠", 0, 60, 720), Friend("mum", 30, Pose.Wave, .7f, -400)), Landscape(new(Place.Garden, Mood.Evening), 1.4f, 0, 50),
                    Pic("🏠", 460, 60, 820), Car(-480, -430, 1, false, "fox", "pip"), Friend("mum", 130, Pose.Laugh, 1.2f, -430))), "We're at home again!"));
        return WithCounter(quiz, In(Place.Garden, Mood.Night, 1.5f, 0, Pic("🏠", 600, 100, 860), Friend("mum", 130, Pose.Beckon, 1.3f, -430), Car(-480, -430, 1.05f, false, "fox", "pip"), Pic("💤", -700, 330, 200).Floating()))
            .Ends("mum", "You drove all day. Come in!");
    }
}
