using static Kestova.Camps.Alive;
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The lucky coin of New Year's Eve turns up everywhere, and always rolls to Pip.
public sealed partial class C7_L14
{
    const string Coin = "🪙";

    static Node Ring(float x, float y, float size) => Pic("scenery/red ring of a cloth dragon", x, y, size).Floating();

    /// <summary>The red dragon winds over the heads of those who carry it on poles, each with two feet.</summary>
    static Node Long(float x, float y = Ground, float size = 1, int dancers = 5, string last = "fox")
    {
        const float step = 190;
        Node Dancer(int i)
        {
            var at = x + i * step * size;
            return AsOne(
                Box(at, y + 330 * size, 16 * size, 330 * size, 6, "#E0A24E", "#A86B2C"),
                Friend(i == dancers - 1 ? last : new[] { "panda", "rabbit", "👦🏽", "owl", "mouse" }[i % 5], at, i % 2 == 0 ? Pose.Cheer : Pose.Dance, .54f * size, y).Meant());
        }
        return AsOne(
        [
            .. Enumerable.Range(0, dancers).Select(Dancer),
            .. Enumerable.Range(1, (dancers - 1) * 3 + 1).Reverse().Select(i => Ring(x + i * step / 3 * size, y + (490 + 36 * MathF.Sin(i * .8f)) * size, 260 * size)),
            Pic("scenery/cloth dragon's head", x - 70 * size, y + 520 * size, 430 * size).Floating(),
        ]);
    }

    // It lights up the sky.
    static Node Burst(float x, float y, float size) => Pic(Fireworks, x, y, size).Floating().Shining();

    // Each as large as a third of the stage.
    static Node Look(string what, float x) => what switch
    {
        "fireworks" => Burst(x, 150, 760),
        "dragon dance" => Long(x - 115, size: .76f, dancers: 3),
        "tangerine" => Pic(Tangerine, x, -130, 400),
        "family" => AsOne(Friend("dad", x - 130, Pose.Wave, 1), Friend("mum", x + 150, Pose.Wave, .98f)),
        "dumplings" => AsOne(Pic("plain-bowl", x, -170, 480), Pic(Dumplings, x - 110, -40, 280).Floating(), Pic(Dumplings, x + 110, -40, 280).Floating(), Pic(Dumplings, x, 60, 280).Floating()),
        "lantern" => AsOne(Box(x, 330, 10, 420, 4, "#8A5A3C"), Pic(Lantern, x, 0, 560).Floating()),
        "firecracker" => Pic(Firecracker, x, -90, 480),
        "moon" => Pic("🌕", x, 130, 480).Floating(),
        "drum" => Pic("🥁", x, -150, 400),
        _ => Pic(Envelope, x, -120, 420),
    };

    // What can lie there lies on the red table of the feast.
    static QuestionPage Asked(Backdrop place, string line, string answer, string reply, string[] three, Node then) => new QuestionPage(line, answer, View(place, 1.2f + line.Length % 3 * .12f, 0, 30,
        [
            three.Any(what => what is "family" or "dragon dance" or "moon" or "fireworks") ? null : TableEdge(-300, "#E5565C"),
            .. three.Zip(SideBySide(3, 610), (what, x) => Spot(what, x, -60, 560, 560, Look(what, x), [])),
        ]), reply).Then(then);

    public Node V4() => AskOnPages(Place.Park, "panda",
        Asked(new(Place.Park, Mood.Night), "It's small, round and orange, and you can peel it.", "tangerine", "A tangerine has little boats inside.", ["red envelope", "tangerine", "firecracker"],
            Close(Place.River, Mood.Evening,
                Friend("mouse", -330, Pose.Cheer, .95f, -190).Floating(), Friend("pip", 360, Pose.Wave, .95f, -190).Floating().Meant(),
                AsOne(new[] { -330f, 360 }.Select(x => Cut("M -290 -90 Q 0 60 290 -90 Q 250 170 0 175 Q -250 170 -290 -90 Z", 12, "#FFB347", "#F08A2C").At(x, -190))).Bobs(0, 20, .3f),
                Flat("water", 0, -470, 1960, 260, "#58BFFF", 0))),
        Asked(new(Place.LivingRoom, Mood.Evening), "It's red, and Grandpa puts money in it.", "red envelope", "Thank you, Grandpa! Jun bows.", ["tangerine", "dumplings", "red envelope"],
            Close(Place.LivingRoom, Mood.Evening, Friend("jun", -430, Pose.Bow, 1.3f).FacingRight(), Friend("grandpa", 330, Pose.Hold, 1.3f, holds: Envelope))),
        Asked(new(Place.Street, Mood.Evening), "It has a beard, but it wears trainers.", "dragon dance", "Five friends are one dragon!", ["drum", "dragon dance", "lantern"],
            Close(Place.Street, Mood.Evening, Long(-460, size: 1.12f).Bobs(-40, 40, .1f).Bobs(-40, 40, .8f))),
        Asked(new(Place.Hills, Mood.Night), "Whoosh! It flies up. What is red, green and gold up there?", "fireworks", "Ahh! Flowers in the sky.", ["moon", "lantern", "fireworks"],
            Close(Place.Hills, Mood.Night, Burst(-330, 170, 640).Comes(.1f), Burst(230, 240, 480).Comes(.4f), Friend("pip", 610, Pose.Water, 1.2f))),
        Asked(new(Place.Garden, Mood.Night), "Hands over your ears! What goes bang on the ground?", "firecracker", "A firecracker is small, red and very rude.", ["firecracker", "lantern", "dumplings"],
            Close(Place.Garden, Mood.Night, Pic(Firecracker, -230, -20, 740).Wobbles(6, .2f).Wobbles(6, 1), Face(-270, -40, 420), Friend("fox", 520, Pose.Ears, 1.3f).Feels(Feeling.Surprised))));

    public Node V6()
    {
        static Node Bedroom(float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Bedroom, Mood.Night), zoom, x, 40, with).Bare(Furnishing.Bed);
        return TalkInPictures(
            Bedroom(1.4f, 0, Friend("grandma", 0, Pose.SleepInBed, 1.25f), Friend("jun", -600, Pose.Hold, .95f, holds: Envelope)),
            ("jun", "Grandma, can I open it now?", Bedroom(1.3f, 0, Friend("jun", -330, Pose.Hold, 1.2f, holds: Envelope), Friend("grandma", 430, Pose.Stand, 1.1f))),
            ("grandma", "Tomorrow, my dear.", Bedroom(1.7f, 200, Friend("grandma", 60, Pose.Refuse, 1.5f, -480))),
            ("jun", "Is it tomorrow now?", Bedroom(1.6f, -100, Friend("jun", -200, Pose.PointUp, 1.3f, -400), Clock(8, 55, 460, 120, 460))),
            ("grandma laughs", "No. It's five to nine.", Bedroom(1.3f, 100, Clock(8, 55, -430, 60, 620), Friend("grandma", 430, Pose.Laugh, 1.15f))),
            ("jun tired", "I can't sleep. Please tell me a story.", Bedroom(1.5f, 0, Friend("jun", 0, Pose.SleepInBed, 1.4f).Feels(Feeling.Surprised), Pic(Envelope, -560, -210, 230))),
            ("grandma", "A long, long time ago …", Bedroom(1.3f, -100, Friend("grandma", -430, Pose.Read, 1.15f), Friend("jun", 400, Pose.SleepInBed, 1).Feels(Feeling.Happy))),
            ("jun surprised", "Grandma? Grandma!", Bedroom(1.5f, 150, Friend("grandma", 300, Pose.Read, 1.25f).Feels(Feeling.Asleep), Pic("💤", 560, 330, 200).Floating(), Friend("jun", -430, Pose.Shrug, 1.05f))),
            ("jun", "Happy New Year, Grandma.", Bedroom(1.3f, 0, Friend("grandma", 230, Pose.SleepInBed, 1.2f), Friend("jun", -520, Pose.Hush, 1), Clock(12, 0, -560, 330, 260), Burst(700, 330, 260))));
    }

    public Node V8()
    {
        var quiz = AskOnPages(Place.LivingRoom, "pip",
            Asked(new(Place.Kitchen, Mood.Evening), "Pip finds a coin in one of them.", "dumplings", "Clink! Here it is again.", ["lantern", "dumplings", "firecracker"],
                Close(Place.Kitchen, Mood.Evening, Friend("pip", -470, Pose.Cheer, 1.4f), Pic(Dumplings, 330, -120, 760).Floating(), Pic(Coin, 330, 0, 260).Floating().Moves(330, 270, .1f, .5f).Turns(-360, .1f, .8f))),
            Asked(new(Place.LivingRoom, Mood.Night), "Grandpa gives you this, and you bow.", "red envelope", "Careful, Jun! Not so deep!", ["red envelope", "tangerine", "lantern"],
                Close(Place.LivingRoom, Mood.Night, Friend("jun", -300, Pose.Fall, 1.3f), Friend("grandpa", 400, Pose.Head, 1.25f).Feels(Feeling.Surprised), Pic(Envelope, -40, 300, 230).Floating().Turns(200, .1f, 1))),
            Asked(new(Place.Hills, Mood.Evening), "The sky blooms like a garden.", "fireworks", "And one of the flowers is a dumpling!", ["tangerine", "red envelope", "fireworks"],
                Close(Place.Mountains, Mood.Night, Burst(-480, 130, 620).Comes(.1f), Burst(260, 130, 760).Comes(.4f), Pic(Dumplings, 260, 130, 330).Floating().Comes(.6f), Friend("fox", -60, Pose.PointUp, .8f))),
            Asked(new(Place.Street, Mood.Night), "Ding-dong! Who is coming home tonight?", "family", "All of them, and the cat!", ["dragon dance", "family", "lantern"],
                Close(Place.LivingRoom, Mood.Evening, Friend("dad", -600, Pose.Cheer, 1.15f), Friend("mum", -170, Pose.Cheer, 1.1f), Friend(Cousin, 200, Pose.Jump, .8f), Friend("🐈", 600, Pose.Sit, 1.3f))),
            Asked(new(Place.Garden, Mood.Evening), "It hangs there and shows us the way.", "lantern", "The way to the dumplings, says Fox.", ["lantern", "firecracker", "dumplings"],
                Close(Place.Garden, Mood.Night, Pic("soft light", -130, 100, 1000).Floating(), Pic(Lantern, -130, 130, 430).Floating().Wobbles(8, .2f), Friend("fox", -640, Pose.Walk, 1.2f).FacingRight().Walks(-480, .1f).Feels(Feeling.Hungry), Feast(480, 620), Pic("plain-bowl", 480, -60, 420), Pic(Dumplings, 400, 70, 230).Floating(), Pic(Dumplings, 560, 70, 230).Floating())),
            Asked(new(Place.Street, Mood.Night), "Fox's tail sticks out at the end.", "dragon dance", "Fox? Have you got the coin in there?", ["tangerine", "lantern", "dragon dance"],
                Close(Place.Street, Mood.Night, Long(-600, dancers: 4, last: "mouse"), Friend("fox", 520, Pose.Shrug, 1.2f).Feels(Feeling.Shy), Burst(130, 400, 230))),
            Asked(new(Place.Market, Mood.Evening), "Take off its orange coat and eat it.", "tangerine", "Brr! Give it its coat back!", ["dumplings", "tangerine", "red envelope"],
                Close(Place.Market, Mood.Evening, AsOne(Oval(-260, -70, 540, 500, "#FFD08A", "#F5A94A"), Face(-260, 0, 500), Pic("🧣", -260, -270, 330).Floating()).Trembles(.2f), Pic(Dyed("🧥", "#FF9A2E"), 420, -20, 620))),
            Asked(new(Place.Park, Mood.Night), "It sleeps in red paper, and then it goes bang!", "firecracker", "Shh! Let it sleep.", ["firecracker", "lantern", "dumplings"],
                Close(Place.Bedroom, Mood.Night, Pic("🛏️", -250, -90, 900), Pic(Firecracker, -380, 30, 400).Floating().Turned(125), Box(-100, -20, 430, 170, 60, "#6DB8F5", "#2F7FD3"), Pic("💤", -330, 330, 250).Floating().Bobs(0, 40, .2f), Friend("bear", 560, Pose.Hush, 1.2f)).Bare(Furnishing.Bed)),
            Asked(new(Place.Kitchen, Mood.Evening), "Fold them like small ears and boil them.", "dumplings", "Now Bear has got four ears.", ["family", "lantern", "dumplings"],
                Close(Place.Kitchen, Mood.Evening, Friend("bear", 0, Pose.Cheer, 1.4f).OnFace(AsOne(Pic(Dumplings, -190, 60, 170).Turned(40), Pic(Dumplings, 190, 60, 170).Turned(-40)), 0, 0))),
            Asked(new(Place.SchoolYard, Mood.Night), "The drums begin, and a long beast jumps.", "dragon dance", "Higher! It wants to eat the moon.", ["red envelope", "dragon dance", "tangerine"],
                Close(Place.Hills, Mood.Night, Pic("🌝", -620, 250, 300).Floating(), Long(-280, size: .9f, dancers: 4).Moves(-90, 60, .2f, .5f).Bobs(0, 50, 1, .4f), Friend("bear", 660, Pose.Drum, .9f))));
        return WithCounter(quiz, Page(new Backdrop(Place.Street, Mood.Night),
            Burst(-260, 330, 330), Burst(330, 360, 300), Long(-80, dancers: 4), Friend("pip", -640, Pose.Cheer, 1.1f), Pic(Coin, -640, 330, 200).Floating().Turns(360, .3f, 1)))
            .Ends("pip", "That's luck for all of us. Happy New Year!");
    }
}
