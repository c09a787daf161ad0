namespace Kestova.Camps;

/// <summary>At the fruit stall: l to p, and what we like.</summary>
public sealed class C2_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sour, sweet, yum!", "🍋");

    public override Place[] Places => [Place.Market, Place.Market, Place.Garden, Place.Beach, Place.Classroom, Place.Park, Place.Shop, Place.Market];

    public override string[] Hosts => ["pip", "fox"];

    static readonly (string Name, Sprite Picture)[] fruit = [("lemon", "🍋"), ("mango", "🥭"), ("melon", "🍈"), ("nut", "🥜"), ("pear", "🍐"), ("peach", "🍑")];

    static Node Stall(float x, params Sprite[] goods) => Group("stall", x, -190, 760, 320,
        [Panel("table", 0, -60, 760, 200, "#D9985B"), Pill("edge", 0, 45, 800, 40, "#F2B873"), .. goods.Select((g, i) => Pic(g, (i - (goods.Length - 1) / 2f) * 125, 115, 135))]);

    static readonly Sprite[] all = ["🍋", "🥭", "🍈", "🥜", "🍐", "🍑"];

    public Node V1() => Story(
        ([("grandma", "Hello! Do you like fruit? Try it!"), ("fox", "Yes, I do! I'm so hungry!")], Page(Place.Market, Friend("grandma", 160, Pose.Wave), Stall(160, all), Friend("fox", -1150).Walks(-480), Friend("pip", -1450).Walks(-780))),
        ([("fox", "m, m, mango! It's so sweet!"), ("pip", "Do you like melons, Fox?")], Page(Place.Market, Friend("grandma", 360), Stall(360, "🍋", "🍈", "🥜", "🍐", "🍑"), Friend("fox", -200, holds: "🥭", size: 1.15f).Does(Pose.Mouth, 1.4f), Friend("pip", -650, Pose.Point))),
        ([("fox", "Yes, I do! Yum! And what is this?"), ("grandma", "It's a lemon. Be careful, Fox!")], Page(Place.Market, Friend("grandma", 360, Pose.Point), Stall(360, "🍋", "🥜", "🍐", "🍑"), Friend("fox", -200, holds: "🍈", size: 1.15f).Gets("🍋", 2.8f), Friend("pip", -650, Pose.Think))),
        ([("fox", "Ooooh! It's sour! So sour!"), ("pip", "Ha ha! Look at your face!")], Page(Place.Market, Friend("fox", 0, holds: "🍋", size: 1.35f).Does(Pose.Mouth, .5f).Does(Pose.Hold, 1.3f).Feels(Feeling.Sour, 1.3f), Big("💥", 430, 250, 260).Comes(1.2f), Friend("pip", -620, Pose.Cheer))),
        ([("pip", "I want to try it, too!"), ("fox", "No, Pip! Stop!")], Page(Place.Market, Friend("pip", -120, holds: "🍋", size: 1.5f).Does(Pose.Mouth, 2), Friend("fox", 520, Pose.Eyes))),
        ([("pip", "Mmm! I like lemons! One more, please!"), ("fox", "What? You like lemons?")], Page(Place.Market, Friend("pip", -200, Pose.Cheer, 1.5f).Feels(Feeling.Yummy), Big("🍋", -560, 250, 170).Comes(.3f), Big("💛", 230, 300, 170).Comes(1), Friend("fox", 560, Pose.Think, 1.1f))));

    public Node V2() => TellAndAsk(
    [
        new("lemon", "🍋", "The lemon is sour.", "Fox, don't eat it! It's so sour!"), new("mango", "🥭", "The mango is sweet.", "m, m … It's sweet. What is it?"), new("nut", "🥜", "The nut is hard.", "Crack, crack! What is so hard?"),
        new("pear", "🍐", "The pear is green.", "It's green. Where is it?"), new("peach", "🍑", "The peach is soft.", "It's pink and soft. What is it?"),
    ]);

    // A tree has lost its fruit in the wind, all kinds of them.
    public Node V3()
    {
        (int Fruit, int Count)[] lying = [(0, 3), (1, 2), (2, 2), (3, 4), (4, 3), (5, 2)];
        int[] kinds = [.. lying.SelectMany(l => Enumerable.Repeat(l.Fruit, l.Count))];
        var part = new C2_L05_V3 { problems = [.. new[] { 4, 0, 3, 5, 1, 2 }.Select(i => Ask($"Find all the {fruit[i].Name}{(fruit[i].Name == "peach" ? "es" : fruit[i].Name == "mango" ? "es" : "s")}.", fruit[i].Name))] };
        int[] mixed = [.. Enumerable.Range(0, kinds.Length).Select(i => kinds[i * 7 % kinds.Length])];
        part.items = [.. mixed.Select(i => new Card { _identifier = fruit[i].Name, _sprite = fruit[i].Picture, _wrongdescription = $"No, that's a {fruit[i].Name}.", _wrongaudio = Spoken($"No, that's a {fruit[i].Name}.") })];
        part.itemlist = [.. mixed.Select((kind, i) => Group(fruit[kind].Name, -775 + i % 8 * 221, (i < 8 ? 205 : -130) + (i % 2 == 0 ? 45 : -45), 205, 205,
            new Shape { Color = Color.Clear }, RightMark(205, 205), Pic(fruit[kind].Picture, 0, 0, 195), WrongSign(120)))];
        return Scene(part, [new Backdrop(Place.Garden), Panel("crate", 0, 40, 1860, 730, "#D9985B", Panel("inside", 0, 0, 1790, 660, "#FFE9C2")), .. part.itemlist]);
    }

    public Node V4() => new C3_L05_V4().Stage("balloons", new(Place.Beach), "mei",
        [Friend("panda", -640, Pose.Cheer, .6f), Friend("mei", -220, Pose.Cheer, .7f), Friend("jun", 200, Pose.Cheer, .68f), Friend("rabbit", 620, Pose.Cheer, .7f)], -35,
        ["Lemon, mango, nut and pear!"],
        ("🍋", "l, l, lemon."), ("🥭", "m, m, mango."), ("🥜", "n, n, nut."), ("🍊", "o, o, orange."), ("🍐", "p, p, pear."));

    public Node V5() => Tracing(
        ("l", new("lemon", "🍋", "l, l, lemon!", "")), ("m", new("mango", "🥭", "m, m, mango!", "")), ("n", new("nut", "🥜", "n, n, nut!", "")), ("o", new("orange", "🍊", "o, o, orange!", "")), ("p", new("pear", "🍐", "p, p, pear!", "")));

    public Node V6() => Dialogue(
        ("rabbit", "Do you like lemons, Bear?", "🍋"), ("bear", "No, I don't! They are sour.", "👎"),
        ("bear", "Do you like peaches, Rabbit?", "🍑"), ("rabbit", "Yes, I do! They are so sweet.", "👍"),
        ("rabbit", "Do you like nuts?", "🥜"), ("bear", "Yes, I do! Crack, crack!", "👍"),
        ("bear", "And do you like cake with melon?", "🍰"), ("rabbit", "Yes! Yes, I do! Where is it?", "😋"), ("bear", "Oh! Sorry! It's in me!", "🐻"));

    // The names on the shelf go into the shopping box.
    public Node V7() => TapAndSee([.. fruit.Select(f => new Word(f.Name, f.Picture, $"I have a {f.Name}.", $"Find the word {Marked(f.Name)}."))], Then.FallsIn);

    public Node V8() => ClosingCards(fruit,
        ("It's yellow and very sour!", "lemon"), ("Crack, crack! It's hard.", "nut"), ("Do you like mangoes? Where is one?", "mango"), ("It's big and round. Where is the melon?", "melon"), ("It's pink and soft. What is it?", "peach"),
        ("n, n … What is it?", "nut"), ("Where is the pear?", "pear"), ("Pip likes it, and Fox doesn't!", "lemon"), ("I like peaches. Where is one?", "peach"), ("It's green. You write it with p.", "pear"));
}
