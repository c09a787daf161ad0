using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// "This is the zoo!" says Pip at the end of every road.
public sealed partial class C5_L19
{
    /// <summary>Where they arrive: the car, and what is wrong there.</summary>
    static Node[] Arrives(Place place, Mood mood, bool back, params IEnumerable<IPiece?> with) => Arrives(back ? 330 : -330, place, mood, back, with);

    static Node[] Arrives(float x, Place place, Mood mood, bool back, params IEnumerable<IPiece?> with) => [Landscape(new(place, mood), 1.4f, 0, 50), AsOne([Car(x, -430, 1.25f, back, "fox", "pip"), .. with])];

    static Node Sign(string way, float x, float y, params IEnumerable<IPiece?> found)
    {
        Node Arrow() => Pic(way switch { "left" => "⬅️", "right" => "➡️", "turn round" => "↩️", _ => "⬆️" }, x, y, 304).Floating();
        return Spot(way, x, y, 300, 300, Arrow(), found.Any() ? found : [Arrow()]);
    }

    /// <summary>A crossing with a sign and a thing at the end of each road. The right sign takes the car there.</summary>
    static Node Crossing(string right, Sprite left, Sprite ahead, Sprite onTheRight, Node[] arrives)
    {
        (string Way, float X, float Y, Sprite? Thing, float ThingX, float ThingY)[] ends =
            [("left", -430, 40, left, -770, 40), ("straight ahead", 0, 330, ahead, 330, 360), ("right", 430, 40, onTheRight, 770, 40), ("turn round", 270, -250, null, 0, 0)];
        return new Node("page") { With =
        {
            Lawn, Box(0, 40, 1980, 340, 0, "#8D97AB"), Box(0, 0, 340, 1140, 0, "#8D97AB"),
            ends.Where(end => end.Thing is not null).Select(end => Pic(end.Thing!, end.ThingX, end.ThingY, 330).Floating()),
            FromAbove(0, -190, 1.35f),
            ends.OrderBy(end => end.Way == right).Select(end => Sign(end.Way, end.X, end.Y, end.Way == right ? arrives : [])),
        } }.Fill();
    }

    public Node V5() => AskOnPages(Place.Street, "fox",
        new("Fox smells bread! Where do we turn?", "right", Crossing("right", "🏫", "🎪", "🥖", Arrives(Place.Market, Mood.Day, false, Friend("👨🏻‍🍳", 520, Pose.Hold, 1.35f, -430, "🥖"), Pic("🥖", -560, 330, 260).Floating())), "Right! And that's right."),
        new("I hold the wheel. What do I do?", "drive", In(Place.Street, Mood.Day, 1.4f, 0, [Street(), .. new[] { ("swim", -600f), ("sleep", 600f) }.Select(a => Spot(a.Item1, a.Item2, -60, 480, 560, AsOne(Box(a.Item2, -60, 500, 480, 40, Color.White), Pic(Doing("fox", a.Item1 == "swim" ? Pose.Swim : Pose.SleepInBed), a.Item2, -60, 440).Floating()))),
            Spot("drive", 0, -60, 520, 600, AsOne(Box(0, -60, 500, 480, 40, Color.White), Pic(Doing("fox", Pose.Drive), 0, -60, 440).Floating()), [.. Arrives(Place.Hills, Mood.Day, false, Pic("💨", -800, -230, 260).Floating())])]), "I drive, and the wind is in my ears."),
        new("Pip can see the balloons of the party. No bends, no corners!", "straight ahead", Crossing("straight ahead", "🌳", "🎈", "🏫", Arrives(Place.Party, Mood.Day, false, Pic("🎂", 560, -170, 520), Friend("panda", 130, Pose.Mouth, 1.1f, -430).Feels(Feeling.Surprised))), "Straight ahead, like a train! Is this the zoo?"),
        new("Quack! Duck is waiting at her pond. Where do we turn?", "left", Crossing("left", "🦆", "🏰", "🎡", Arrives(Place.River, Mood.Day, true, Flat("water", 0, -420, 1960, 300, "#5CC4F0", 0), Pic("🦆", -480, -120, 460))), "Left! Splash!"),
        new("Oops! My lunch is at home. It's behind us.", "turn round", Crossing("turn round", "🌲", "🦁", "🌳", Arrives(Place.Kitchen, Mood.Day, true, Friend("mum", -500, Pose.Hold, 1.35f, -430, "🍜").FacingRight().Feels(Feeling.Surprised))), "Turn round! My noodles are waiting."));

    // The right word lets the car drive along its arrow.
    public Node V6()
    {
        static IEnumerable<Node> Read(string right, string others, Node waits, params IEnumerable<IPiece?> happens) =>
            Boards(right, [.. others.Split(", ").Append(right).Order()], [AsOne([new Instead { of = waits }, .. happens])]);
        Node left = FromAbove(200, -270, 1.6f).Turned(20), right = FromAbove(-200, -270, 1.6f).Turned(-20), ahead = FromAbove(0, -210, 1.6f), round = FromAbove(220, -270, 1.6f), slow = Car(-200, -430, 1.4f, false, "grandpa");
        return AskOnPages(Place.Street, "pip",
            new("Where's the bus stop? Turn [left]!", "left", GoesLeft(left, Read("left", "right, drive", left, FromAbove(100, 0, 1.6f).Turned(90).Moves(-330, 0, .1f, 1.2f), Pic("🚏", -720, -240, 400).Comes(.3f))), "The bus stop is on the left."),
            new("No corner, no traffic lights! Go [straight ahead]!", "straight ahead", GoesAhead(ahead, Read("straight ahead", "left, turn round", ahead, FromAbove(0, -210, 1.6f).Moves(0, 30, .1f, 1), Oval(0, 430, 900, 330, "#7CCBF7", "#3FA2E6").Comes(.1f), Pic("🦆", 0, 400, 330).Comes(.2f))), "Straight ahead is a pond. Stop!"),
            new("Mmm, what smells so good? Turn [right]!", "right", GoesRight(right, Read("right", "left, straight ahead", right, FromAbove(-100, 0, 1.6f).Turned(-90).Moves(160, 0, .1f, 1), Pic("🥖", 260, -290, 330).Comes(.3f))), "Turn right, and you can smell the bread."),
            new("Stop! We've forgotten somebody. Please [turn round]!", "turn round", GoesRound(round, Read("turn round", "right, drive", round, FromAbove(-220, 60, 1.6f).Turned(180).Moves(-220, -130, .1f, 1), Friend("🐄", -640, Pose.Cheer, .95f, -400).Comes(.3f))), "Turn round! Who is behind you?"),
            new("Everybody is in the car. Now Grandpa can [drive].", "drive", In(Place.Hills, Mood.Day, 1.4f, 0, [Street(), slow, .. Read("drive", "left, turn round", slow, Car(-480, -430, 1.1f, false, "grandpa"), Friend("snail", 160, Pose.Cheer, 1.1f, -430).Moves(260, -430, .2f, 2), Pic("💨", -80, -330, 230).Floating())]), "Grandpa drives slowly. Snail is faster."));
    }

    public Node V8()
    {
        static Node Thing(string name, Sprite look, float x, float size = 430, params IEnumerable<IPiece?> found) => found.Any()
            ? Spot(name, x, -60, size, size, Pic(look, x, -60, size).Floating(), found) : Spot(name, look, x, -60, size, thing => thing.Floating());
        var upside = Friend("pip", -640, Pose.Shrug, 1.25f, -430).Feels(Feeling.Shy);
        var quiz = AskOnPages(Place.Street, "pip",
            new("Turn left. Which arrow is it?", "left", Crossing("left", "🎡", "🌳", "🏫", Arrives(Place.Circus, Mood.Day, true, Friend("🦁", -480, Pose.Cheer, 1.3f, -430), Pic("🎩", 290, 430, 200).Floating()))),
            new("Go straight ahead. Which arrow is it?", "straight ahead", Crossing("straight ahead", "🌷", "🏡", "🌲", Arrives(Place.Farm, Mood.Day, false, Pic("wheat", -60, -160, 460), Pic("wheat", -560, -160, 460), Friend("🐔", -330, Pose.Sit, .6f, 90).Meant(), Friend("🐄", 560, Pose.Stand, 1.2f, -430)))),
            new("The zoo is on the right. Turn …", "right", Crossing("right", "🌳", "🏫", "🐘", Arrives(Place.Zoo, Mood.Day, false, Friend("🐘", 480, Pose.Water, 1.35f, -430), Pic("💦", -130, 330, 330).Floating()))),
            new("The road ends in the river. What now?", "turn round", Crossing("turn round", "🌊", "🌊", "🌊", Arrives(Place.River, Mood.Day, true, Flat("water", 0, -470, 1960, 200, "#5CC4F0", 0), Pic("🐟", 380, 330, 210).Floating().Bobs(0, 40, .2f), Friend("🐸", -560, Pose.Cheer, 1.1f, -400)))),
            new("It has four wheels, and Fox loves it.", "car", In(Place.Street, Mood.Day, 1.4f, 0, Street(), Thing("boat", "⛵", -600), Thing("bike", "🚲", 620),
                Spot("car", 0, -160, 620, 520, Car(0, -430, .95f, false), Landscape(new(Place.Street), 1.4f, 0, 50), Street(), Car(100, -430, 1.3f, false), Friend("fox", -430, Pose.Hug, 1.3f, -430).FacingRight().Feels(Feeling.Happy), Pic("❤️", -60, 330, 230).Floating()))),
            new("No, Fox, not left! The other way!", "right", Crossing("right", "🚧", "🚧", "🎂", Arrives(Place.Party, Mood.Day, false, Pic("🎂", 530, -150, 560), Friend("panda", 100, Pose.Cheer, 1.1f, -430)))),
            new("Pip, don't hold it upside down!", "map", In(Place.Park, Mood.Day, 1.5f, 0, upside, Thing("ball", "⚽", -170, 360), Thing("balloon", "🎈", 790, 360),
                Spot("map", 330, 0, 640, 480, Upside(Map(330, 0, 430)), Upside(Map(330, 0, 430)).Turns(0, .1f, .8f), Friend("🐘", 330, Pose.Cheer, .7f, 215).Meant().Comes(.9f)))),
            new("It's red. Wait until it's green!", "traffic light", In(Place.Street, Mood.Day, 1.4f, 0, Street(), Thing("house", "🏡", -600), Thing("tree", "🌳", 640),
                Spot("traffic light", 0, 30, 400, 700, Pic("traffic light red", 0, 30, 620).Floating(), Landscape(new(Place.Street), 1.4f, 0, 50), Street(), Pic("traffic light red", -600, 60, 760).Floating().Leaves(1.3f), Pic("traffic light green", -600, 60, 760).Floating().Appears(1.3f), Car(-60, -430, 1, false, "fox", "pip").Moves(260, -430 - Kit.Ground, 1.5f, 1.2f)))),
            new("No, Fox, not right! The other way!", "left", Crossing("left", "⛄", "🚧", "🚧", Arrives(Place.Snow, Mood.Snow, true, Pic("⛄", -500, -80, 640), Pic("❄️", 330, 400, 200).Floating()))),
            new("Mum is waving at the door. Where are we?", "house", In(Place.Garden, Mood.Evening, 1.4f, 0, Thing("school", "🏫", -620, 460), Thing("circus", "🎪", 640, 460),
                Spot("house", 0, 0, 620, 760, AsOne(Pic("🏠", 0, 60, 720), Friend("mum", 30, Pose.Wave, .7f, -400)), Landscape(new(Place.Garden, Mood.Evening), 1.4f, 0, 50), Pic("🏠", 460, 60, 820), Car(-480, -430, 1, false, "fox", "pip"), Friend("mum", 130, Pose.Laugh, 1.2f, -430)))));
        return WithCounter(quiz, In(Place.Garden, Mood.Night, 1.5f, 0, Pic("🏠", 600, 100, 860), Friend("mum", 130, Pose.Beckon, 1.3f, -430), Car(-480, -430, 1.05f, false, "fox", "pip"), Pic("💤", -700, 330, 200).Floating()))
            .Ends("mum", "You drove all day. Come in!");
    }
}
