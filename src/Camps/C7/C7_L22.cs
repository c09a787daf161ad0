/*
 * Teaches seven words, four about a boat race and the pronouns him, her and them, and builds a
 * missing-word game to practise them. Paint runs once when the module loads and registers drawings
 * under the names held in the constants. Words ties each word to one of those names, and V2 turns
 * seven questions into a scene, then hands its cards to Pictured, which looks up each card's word
 * to put a picture beside it. The word texts, the picture names and the words in the questions
 * therefore have to agree letter for letter.
 */
namespace Kestova.Camps;

/// <summary>Mouse, Snail, a ladybird and Pip have the smallest boat and the biggest drum. They arrive last, and everybody cheers.</summary>
public sealed partial class C7_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The dragon boat race", "🐲");

    /// <summary>
    /// Holds eight entries, as many as Hosts, so a change to the length of one list calls for a
    /// look at the other.
    /// </summary>
    public override Place[] Places => [Place.River, Place.Sea, Place.Beach, Place.ShipDeck, Place.River, Place.Island, Place.SchoolYard, Place.River];

    public override string[] Hosts => ["grandma", "jun", "mei", "bear", "mei", "panda", "grandpa", "owl"];

    /// <summary>
    /// Builds a new array on every read, so changing a returned array has no lasting effect.
    /// Pictured searches it by Text, which makes each text a key: renaming a word here means
    /// renaming it in the questions of V2 too.
    /// </summary>
    public override Word[] Words =>
    [
        new("dragon boat", DragonBoat),
        new("team", Team),
        new("rice dumpling", Dumpling),
        new("finish line", FinishLine),
        new("him", Him),
        new("her", Her),
        new("them", Them),
    ];

    public override Phrase[] Phrases => ["Can you see him?", "Let's cheer for her!"];

    public override Phrase[] Tale => ["Pip drums for the smallest boat.", "They come last, but everybody cheers for them and keeps them a warm rice dumpling."];

    /// <summary>
    /// Shared by Paint and Words so that a drawing is registered and asked for under the same name.
    /// Paint registers nothing for Dumpling, although Words and Served use it, so that picture has
    /// to come from elsewhere.
    /// </summary>
    const string
        DragonBoat = "boat with a dragon's head", Dumpling = "rice-dumpling", FinishLine = "finish line", Ladybird = "🐞",
        Served = "rice dumpling on a plate", StartLine = "start line", PicnicLine = "picnic line",
        Piece = "piece of a rice dumpling", CoconutDrink = "coconut with a straw",
        Team = "four friends with green scarves", Him = "a boy alone", Her = "a girl alone", Them = "a girl and a boy";

    /// <summary>
    /// The runtime calls this before other code in the module is used, so the names are registered
    /// before a lesson asks for them. A module initializer must stay static, without parameters or
    /// a return value, and reachable within the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(DragonBoat, 768, () => Group("", 0, 0, 960, 960, Yellow(0, 40, 920)));
        // Two rows of two: x is 225 to either side of the middle, and y is -250 for panda and
        // bear, -490 for zarir and fox.
        Sprite.Paint(Team, 768, () => Group("", 0, 0, 1000, 1000,
            new[] { ("panda", -225f, -250f), ("bear", 225, -250), ("zarir", -225, -490), ("fox", 225, -490) }.Select(one => Friend(one.Item1, one.Item2, Pose.Cheer, 1.15f, one.Item3).Wears(Clothes.Scarf))));
        Sprite.Paint(Piece, 256, () => Group("", 0, 0, 260, 260, Rice(0, 0, 240)));
        Sprite.Paint(CoconutDrink, 512, () => Group("", 0, 0, 500, 500,
            Cut("M -200 20 C -200 -260 200 -260 200 20 Z", 20, "#A87348", "#6B4326").Mirrored().Turned(180).At(0, -20),
            Oval(0, -20, 410, 120, "#7A4C2B"), Oval(0, -16, 370, 92, "#FFFFFF", "#E6EBF5"),
            Box(60, 100, 30, 260, 10, "#FF4F6A").Turned(-18)));
        Sprite.Paint(Him, 512, () => Meant("#A9DBFF", "jun"));
        Sprite.Paint(Her, 512, () => Meant("#FFC2DA", "mei"));
        // Two names make Meant draw each friend at .78 instead of 1, so that both fit on the same
        // 580 ground that Him and Her give to one.
        Sprite.Paint(Them, 512, () => Meant("#FFE58A", "mei", "jun"));
        Sprite.Paint(FinishLine, 1024, () => Gate("FINISH"));
        Sprite.Paint(StartLine, 1024, () => Gate("START"));
        Sprite.Paint(PicnicLine, 1024, () => Gate("PICNIC"));
        Sprite.Paint(Served, 512, () => Group("", 0, 0, 1000, 1000,
            Oval(0, -250, 980, 260, "#FFFFFF", "#9CC4EE"),
            Oval(0, -225, 760, 160, "#DCEBFA", "#C3DBF3"),
            Pic(Dumpling, 0, 10, 560)));
    }

    /// <summary>
    /// The 40 tiles form two rows of 20: i % 20 is the column and i / 20, a whole-number division,
    /// the row. Centres run from -475 to 475 in steps of 50, filling the width of 1000. Adding the
    /// row to i shifts the colours: tile 0 gives 0 and is dark, tile 20 below it gives 21 and is
    /// white. Without that, both rows would match and show stripes.
    /// </summary>
    static Node Gate(string word) => Group("", 0, 0, 1000, 1000,
        Post(-440), Post(440),
        Box(0, 270, 1000, 210, 20, "#FFFFFF", "#DCE6F2"),
        AsOne(Enumerable.Range(0, 40).Select(i => Box(-475 + i % 20 * 50, 315 - i / 20 * 45, 50, 45, 0, (i + i / 20) % 2 == 0 ? "#2B2350" : "#FFFFFF"))),
        Text(word, 120, 0, 216, 900, 110, "#E5484D", weight: 800));

    /// <summary>
    /// Nine blocks stand 90 apart but are 92 high, so neighbours overlap by 2 and leave no gap.
    /// Even ones are red, which makes both ends of the post red.
    /// </summary>
    static Node Post(float x) => AsOne(Enumerable.Range(0, 9).Select(i => Box(x, 330 - i * 90, 44, 92, 6, i % 2 == 0 ? "#E5484D" : "#FFFFFF")));

    // A boy on blue, a girl on pink.
    static Node Meant(Color ground, params IReadOnlyList<string> who) => Group("", 0, 0, 580, 580,
    [
        Flat("ground", 0, 0, 580, 580, ground, 70),
        .. who.Zip(SideBySide(who.Count, 270), (name, x) => Friend(name, x, Pose.Wave, who.Count == 1 ? 1 : .78f, -265)),
    ]);

    // First what belongs to a race, then who is meant.
    public Node V2()
    {
        static Node Fog(float x, float y, float width) => Pic("scenery/long cloud", x, y, width);
        var part = new NamedHere();
        // Each question gives a clue, its answer, two wrong words, a closing line and a function
        // that returns one picture list once the answer is found and another before. The seven
        // answers follow the order of Words. Nouns compete only with nouns and pronouns with
        // pronouns, so a new question should keep its wrong words of the same kind.
        var scene = MissingWords.Ask(part, Place.Sea,
            new("It has teeth and a tail, and you can row it.", "dragon boat", "team, rice dumpling", "A dragon boat has a dragon's head and a dragon's tail.", new(Place.Sea), found => found
                ? [Yellow(-60, 30, 1250).Moves(-160, 30, .1f, 3), Wave(-280)]
                : [Wave(-280), Fog(-180, -150, 1150), Fog(-430, -20, 740), Fog(40, -10, 760), Fog(-200, 120, 700)]),
            new("Four friends are rowing together. What are they?", "team", "finish line, rice dumpling", "One for all, and all for one snack.", new(Place.Sea), found => found
                ? [Wave(-220), Jetty(0, 2100), .. new[] { "fox", "bear", "panda", "zarir" }.Zip(SideBySide(4, 340), (who, x) => Friend(who, x, Pose.Carry, 1.1f, holds: "empty hands").Feels(Feeling.Hungry)),
                    Oval(0, -140, 1250, 130, "#FFFFFF", "#9CC4EE"), Oval(0, -128, 1080, 80, "#DCEBFA", "#C3DBF3"), Pic(Dumpling, 0, -20, 240)]
                : [FromBelow(-230, 4, "#EE4A4F"), Friend("🐠", -560, Pose.Stand, .9f, -330).Feels(Feeling.Surprised).Meant()]),
            new("It's a little green parcel, and you can eat it.", "rice dumpling", "finish line, team", "Open the leaves, and steam comes out.", new(Place.Beach), found => found
                ? [Friend("grandma", -520, Pose.Cheer, 1.3f, -400), Plank(0, Ground - 50, 2200, 130), Friend("snail", 580, size: 1.4f, y: Ground - 10).Feels(Feeling.Yummy), Opened(0, -150, 620)]
                : [Friend("grandma", -560, Pose.Think, 1.2f, -400).FacingRight(), Pic(Dyed("📦", "#57C568"), -40, -220, 360)]),
            new("The race ends here.", "finish line", "dragon boat, rice dumpling", "Row across it, then have a rest.", new(Place.Sea, Mood.Evening), found => found
                ? [Gateway("FINISH", -160, Boat("red", -230, -50, 1100, new[] { ("zarir", -160f), ("fox", 20), ("panda", 205), ("bear", 390) }.Select(one => Aboard(one.Item1, one.Item2, Pose.Stand, .74f).Feels(Feeling.Asleep))), Torn(-790, -30)),
                    Wave(-330, Mood.Evening), Pic("💤", 330, 330, 210).Comes(.6f)]
                : [Pic("rubber-duck", -100, -150, 300).Moves(-240, -150, .2f, 4), Wave(-300, Mood.Evening)]),
            new("<by=mei>He's my brother. I like … Which word comes next?", "him", "her, them", "<by=mei>Jun is waving. Wave to him!", new(Place.Playground), found => found
                ? [Friend("jun", 0, Pose.Wave, 1.4f, -395)]
                : [Friend("mei", -700, Pose.Throw, 1.1f, holds: "🏀").FacingRight(), Friend("jun", -270, Pose.Clap, 1.05f), Friend("pip", 130, Pose.Clap, 1.2f)]),
            new("She's my friend. I help … Which word is right?", "her", "them, him", "Mei is waving, too. Wave to her!", new(Place.Garden), found => found
                ? [Friend("mei", 0, Pose.Wave, 1.4f, -395)]
                : [Friend("pip", -690, Pose.Hold, 1.2f, holds: "🌻").FacingRight(), Friend("mei", -160, Pose.Dig), Friend("jun", 230, Pose.Dig)]),
            new("They're late. I'm waiting for …", "them", "him, her", "Now wave to them with both hands!", new(Place.Street, Mood.Evening), found => found
                ? [Friend("mei", -360, Pose.Cheer, 1.3f, -385), Friend("jun", 360, Pose.Cheer, 1.3f, -385)]
                : [Box(-330, -130, 36, 540, 12, "#5B6E91", "#3C4A66"), Pic("🕗", -330, 200, 280), Friend("pip", -680, Pose.Think, 1.35f).FacingRight(),
                    Friend("mei", 0, Pose.Run, .42f, -235).Meant(), Friend("jun", 250, Pose.Run, .42f, -235).Meant()]));
        // Has to follow Ask, which receives part, and run once per card: Pictured works from the
        // current position and adds a picture, so a second pass would move the card again and add
        // another.
        foreach (var card in part.dragItemList) Pictured(card);
        return scene;
    }

    /// <summary>Its lid dances, and nobody sees what is in it.</summary>
    static Node[] Steamer(float x, float y) =>
    [
        Box(x, y, 460, 200, 30, "#E9BC7E", "#B98246"),
        AsOne(SideBySide(9, 50).Select(stick => Box(x + stick, y, 8, 170, 4, "#C9945A"))),
        Box(x, y + 85, 490, 40, 18, "#F3CF98", "#C9945A"),
        AsOne(Oval(0, 0, 500, 150, "#F3CF98", "#C9945A"), Oval(0, 84, 70, 50, "#C9945A", "#8E5936")).At(x + 20, y + 240).Turned(-10).Bobs(0, 26, .4f, .3f).Bobs(0, 26, 1.3f, .3f),
        Steam(x - 220, y + 300),
    ];

    /// <summary>A large card, with a picture before its word.</summary>
    void Pictured(Node card)
    {
        // The parent is moved and resized along with the card, so each card needs a parent of its
        // own. A card without one fails on the next line.
        var home = card.Parent!;
        card.Size = home.Size = new(540, 176);
        // Spreads the rows by a fifth and lifts them by 150: heights 0 and -100 become 150 and 30,
        // so a gap of 100 grows to 120.
        home.Position = new(home.Position.X - 82, 150 + home.Position.Y * 1.2f);
        // First throws if no word has the card's name. The picture, 176 wide around -172, spans
        // -260 to -84 and so stays inside the card's left edge at -270.
        card.Add(Pic(Words.First(word => word.Text == card.Name).Picture, -172, 0, 176));
        // Relies on the card having a child "face" with a child "text". The text moves right to
        // make room for the picture, and its negative size works as an inset from a stretched
        // parent: 540 - 196 leaves 344 if the face fills the card.
        var text = card["face"]["text"];
        (text.Position, text.Size) = (new(82, 0), new(-196, -20));
        text.Get<Label>()!.FontSize = 50;
    }
}
