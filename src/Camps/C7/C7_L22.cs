using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Mouse, Snail, a ladybird and Pip have the smallest boat and the biggest drum. They arrive last, and everybody cheers.</summary>
public sealed partial class C7_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The dragon boat race", "🐲");

    public override Place[] Places => [Place.River, Place.Sea, Place.Beach, Place.ShipDeck, Place.River, Place.Island, Place.SchoolYard, Place.River];

    public override string[] Hosts => ["grandma", "jun", "mei", "bear", "mei", "panda", "grandpa", "owl"];

    public override Word[] Words =>
    [
        new("dragon boat", DragonBoat, "A dragon boat has a dragon's head and a dragon's tail.", "It has teeth and a tail, but it's made of wood."),
        new("team", Team, "One for all, and all for one snack.", "Four friends row together. What are they?"),
        new("rice dumpling", Dumpling, "Open the leaves, and steam comes out.", "It's a little green parcel, and you can eat it."),
        new("finish line", FinishLine, "Run over it, then fall down.", "The race is over here."),
        new("him", Him, "Jun waves. Wave to him!", "He's my brother. I like … Which word comes next?"),
        new("her", Her, "Mei waves, too. Wave to her!", "She's my friend. I help … Which word is right?"),
        new("them", Them, "Now wave to them with both hands!", "They are late. We wait for …"),
    ];

    public override Phrase[] Phrases => ["Can you see him?", "Let's cheer for her!"];

    public override Phrase[] Tale => ["Pip drums for the smallest boat.", "They come last, but everybody cheers for them and keeps them a warm rice dumpling."];

    const string
        DragonBoat = "boat with a dragon's head", Dumpling = "rice-dumpling", FinishLine = "finish line", Ladybird = "🐞",
        Served = "rice dumpling on a plate", StartLine = "start line",
        Team = "four friends with green scarves", Him = "a boy alone", Her = "a girl alone", Them = "a girl and a boy";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(DragonBoat, 768, () => Group("", 0, 0, 960, 960, Yellow(0, 40, 920)));
        Sprite.Paint(Team, 768, () => Group("", 0, 0, 1000, 1000, new[] { "bear", "panda", "fox", "rabbit" }.Zip(SideBySide(4, 220), (who, x) =>
            Friend(who, x, Pose.Cheer, .95f, x * x > 40000 ? -330 : -400).Wears(Clothes.Scarf))));
        Sprite.Paint(Him, 512, () => Meant("#A9DBFF", "jun"));
        Sprite.Paint(Her, 512, () => Meant("#FFC2DA", "mei"));
        Sprite.Paint(Them, 512, () => Meant("#FFE58A", "mei", "jun"));
        Sprite.Paint(FinishLine, 1024, () => Gate("FINISH"));
        Sprite.Paint(StartLine, 1024, () => Gate("START"));
        Sprite.Paint(Served, 512, () => Group("", 0, 0, 1000, 1000,
            Scenic.Oval(0, -250, 980, 260, "#FFFFFF", "#9CC4EE"),
            Scenic.Oval(0, -225, 760, 160, "#DCEBFA", "#C3DBF3"),
            Pic(Dumpling, 0, 10, 560).Floating()));
    }

    static Node Gate(string word) => Group("", 0, 0, 1000, 1000,
        Post(-440), Post(440),
        Scenic.Box(0, 270, 1000, 210, 20, "#FFFFFF", "#DCE6F2"),
        AsOne(Enumerable.Range(0, 40).Select(i => Scenic.Box(-475 + i % 20 * 50, 315 - i / 20 * 45, 50, 45, 0, (i + i / 20) % 2 == 0 ? "#2B2350" : "#FFFFFF"))),
        Text(word, 120, 0, 216, 900, 110, "#E5484D", weight: 800));

    static Node Post(float x) => AsOne(Enumerable.Range(0, 9).Select(i => Scenic.Box(x, 330 - i * 90, 44, 92, 6, i % 2 == 0 ? "#E5484D" : "#FFFFFF")));

    // A boy on blue, a girl on pink.
    static Node Meant(Color ground, params IReadOnlyList<string> who) => Group("", 0, 0, 580, 580,
    [
        Flat("ground", 0, 0, 580, 580, ground, 70),
        .. who.Zip(SideBySide(who.Count, 270), (name, x) => Friend(name, x, Pose.Wave, who.Count == 1 ? 1 : .78f, -265)),
    ]);

    // First what belongs to a race, then who is meant.
    public Node V2()
    {
        static Node Row(Pose pose, params string[] who) => AsOne(who.Zip(SideBySide(who.Length, 380), (one, x) => Friend(one, x - 150, pose, 1.25f)));
        var part = new NamedHere();
        var scene = MissingWords.Ask(part, Place.Sea,
            new("It has teeth and a tail, but it's made of wood.", "dragon boat", "team, rice dumpling", "A dragon boat has a dragon's head and a dragon's tail.", new(Place.Sea), found =>
                [found ? Yellow(-60, 30, 1250).Moves(-160, 30, .1f, 3) : Boat("yellow", -130, 10, 1150), Wave(-280)]),
            new("Four friends row together. What are they?", "team", "finish line, rice dumpling", "One for all, and all for one snack.", new(Place.Sea), found => found
                ? [Wave(-220), Jetty(0, 2100), Row(Pose.Beg, "bear", "panda"), Pic(Dumpling, -150, -210, 280).Floating(), AsOne(Friend("fox", -740, Pose.Beg, 1.1f), Friend("zarir", 460, Pose.Beg, 1.1f))]
                : [Boat("red", -230, -10, 1260, Rows("bear", 400), Rows("panda", 235), Rows("fox", 60), Rows("zarir", -120)).Bobs(0, 20, .3f, 1), Wave(-300)]),
            new("It's a little green parcel, and you can eat it.", "rice dumpling", "finish line, team", "Open the leaves, and steam comes out.", new(Place.Kitchen), found =>
                found
                ? [Friend("grandma", -520, Pose.Cheer, 1.3f, -400), Friend("snail", 580, size: 1.4f, y: Ground - 10).Feels(Feeling.Yummy), Scenic.Plank(0, Ground - 50, 2200, 130), Opened(0, -150, 620)]
                : [Friend("grandma", -520, Pose.Point, 1.3f, -400).FacingRight(), Scenic.Plank(0, Ground - 50, 2200, 130), Pic(Served, 60, -190, 430).Floating()]),
            new("The race is over here.", "finish line", "dragon boat, rice dumpling", "Row over it, then have a rest.", new(Place.Sea, Mood.Evening), found => found
                ? [Finish(330, 40, 820), Boat("red", -330, 20, 1100, new[] { ("fox", 400), ("panda", 235), ("bear", 60), ("zarir", -120) }.Select(one => Aboard(one.Item1, one.Item2, Pose.Stand).Feels(Feeling.Tired))),
                    Wave(-260, Mood.Evening), Pic("💤", -200, 370, 210).Floating().Comes(.6f)]
                : [Finish(-570, 30, 800), Red(60, 10, 820).Moves(0, 10, .2f, 3), Wave(-260, Mood.Evening)]),
            new("He's my brother. I like … Which word comes next?", "him", "her, them", "Jun waves. Wave to him!", new(Place.Playground), found => found
                ? [Friend("jun", -60, Pose.Wave, 1.3f, -390), Pic("🛝", 560, -60, 620)]
                : [Friend("mei", -620, Pose.Point, 1.2f).FacingRight(), Friend("jun", 0, Pose.Juggle, 1.05f)]),
            new("She's my friend. I help … Which word is right?", "her", "them, him", "Mei waves, too. Wave to her!", new(Place.Garden), found => found
                ? [Friend("mei", -160, Pose.Wave, 1.3f, -390), Pic("🌻", 480, -60, 560)]
                : [Friend("pip", -720, Pose.Water, 1.2f).FacingRight(), Friend("mei", 110, Pose.Dig, 1.2f)]),
            new("They are late. We wait for …", "them", "him, her", "Now wave to them with both hands!", new(Place.Street, Mood.Evening), found => found
                ? [Friend("mei", 120, Pose.Cheer, 1.15f), Friend("jun", 520, Pose.Cheer, 1.15f), Friend("pip", -480, Pose.Cheer, 1.3f).FacingRight()]
                : [Scenic.Box(-430, -130, 36, 540, 12, "#5B6E91", "#3C4A66"), Pic("🕗", -430, 200, 280).Floating(), Friend("pip", -740, Pose.Think, 1.3f).FacingRight(),
                    Friend("mei", -120, Pose.Run, .95f), Friend("jun", 240, Pose.Run, .95f)]));
        foreach (var card in part.dragItemList) Pictured(card);
        return scene;
    }

    /// <summary>A wider card, with a picture before its word.</summary>
    void Pictured(Node card)
    {
        card.Size = card.Parent!.Size = new(480, 142);
        card.Parent.Position -= new Vector2(62, 0);
        card.Add(Pic(Words.First(word => word.Text == card.Name).Picture, -162, 0, 148).Floating());
        var text = card["face"]["text"];
        (text.Position, text.Size) = (new(62, 0), new(-150, -20));
        text.Get<Label>()!.FontSize = 50;
    }
}
