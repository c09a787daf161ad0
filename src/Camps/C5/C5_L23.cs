using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>How corn becomes popcorn, and what happens without a lid.</summary>
public sealed class C5_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("From corn to popcorn", "🍿");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Farm,
        Place.Market,
        Place.Restaurant,
        Place.Classroom,
        Place.Farm,
        Place.Kitchen,
        Place.Meadow,
    ];

    public override string[] Hosts => ["pip", "pip", "bear", "panda", "owl", "pip", "fox", "pip"];

    public override Word[] Words =>
    [
        new("popcorn", "🍿", "Popcorn comes from corn.", "What comes from corn?"),
        new("chips", "🍟", "Chips come from potatoes.", "What comes from potatoes?"),
        new("ketchup", "ketchup", "Ketchup comes from tomatoes.", "What comes from tomatoes?"),
        new("wheat", "wheat", "Bread comes from wheat.", "What does bread come from?"),
    ];

    public override Phrase[] Phrases => [("First it is corn.", "🌽"), "Now it is popcorn!"];

    public override Phrase[] Tale => ["Pip forgets the lid.", "Pop, pop, pop!", "It snows popcorn in the kitchen, and Bear stands there with his mouth open."];

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("too much ketchup", 512, canvas =>
    {
        Drawn.Fill(canvas,
            "M 20 290 Q 10 220 110 220 Q 130 150 220 180 Q 290 130 340 190 Q 440 180 450 250 Q 510 280 480 350 Q 470 420 440 360 Q 400 350 390 380 "
                + "Q 380 470 350 390 Q 260 370 210 390 Q 190 440 170 385 Q 90 390 80 360 Q 30 350 20 290 Z",
            "#FF6A52", "#D2322B");
        Drawn.Line(canvas, "M 130 256 Q 200 210 270 232", "#FFB3A3", 16);
    });

    // A red pot on the fire, on a stove as high as Pip's chin.
    static Node Stove(float x, params IEnumerable<Node> inside) => Group("stove", x, 0, 0, 0,
        [
            Flat("stove", 0, -245, 420, 210, Color.White, 24),
            Flat("oven", 0, -260, 300, 130, "#3F4A6B", 20),
            Flat("top", 0, -140, 450, 30, "#8796B5", 15),
            Pic("🔥", -60, -105, 90),
            Pic("🔥", 60, -105, 90),
            Pic("pot", 0, 15, 330),
            .. inside,
        ]);

    // One pop after the other jumps out of the pot and falls like snow.
    static Node Pop(float x, int i, float from) => Jumping(x, i, from).Sounds(i % 3 == 0 ? "fx:pop" : "fx:tap", from);

    static Node Jumping(float x, int i, float from) => Figure("pop", x, 60, 60 + i * 3 % 5 * 9).Comes(from)
        .Moves(x + (i * 5 % 11 - 5) * 90, 400 - i * 3 % 4 * 45, from, .5f)
        .Moves(x + (i * 5 % 11 - 5) * 165, -300 + i % 3 * 30, from + .5f, 1.6f);

    static Node Eaten(float x, float y, int i) => Figure("pop", -850 + i * 5 % 9 * 170, 400 - i % 3 * 50, 90)
        .Moves(x, y, 2.2f + i * .22f, .6f).Leaves(2.8f + i * .22f);

    public Node V1() => Story(
        ([("pip", "Look, Bear! First it is corn."), ("bear hungry", "Yum! Can we make popcorn?")],
            Page(Place.Farm,
            [
                .. SideBySide(7, 290).SelectMany((x, i) => new[]
                {
                    Flat("stalk", x, -205, 22, 300, "#5DB05F", 11),
                    Pic("🌿", x + 40, -260, 130),
                    Figure("🌽", x, i % 2 == 0 ? -50 : -10, 220),
                }),
                Friend("pip", -480, Pose.Point),
                Friend("bear", 1200).Walks(430).Does(Pose.Clap, 3),
            ])),
        ([("pip", "We need the little yellow seeds. Plop, plop, plop!")],
            Page(Place.Kitchen,
                Friend("pip", -560, Pose.Cheer),
                Table(130, Ground, 760, 250, "#9BDB72"),
                Figure("🌽", 20, 250, 330).Turns(-25, .6f, .5f).Turns(15, 1.4f, .5f).Turns(-25, 2.2f, .5f),
                Figure("corn seeds", 60, 170, 80).Comes(1).Moves(70, 10, 1, .4f).Leaves(1.4f),
                Figure("corn seeds", 130, 170, 80).Comes(1.8f).Moves(150, 10, 1.8f, .4f).Leaves(2.2f),
                Figure("corn seeds", 130, 60, 300).Comes(1).Grows(.6f, 0, .05f).Grows(1, 1.2f, 2),
                Friend("bear", 730, Pose.Think).Feels(Feeling.Hungry))),
        ([("pip", "Then the seeds go into the pot. It's very hot!")],
            Page(Place.Kitchen,
                Figure("corn seeds", -200, 300, 190).Moves(60, 260, .5f, .7f).Moves(60, 60, 1.2f, .4f).Leaves(1.6f),
                Pic("🥄", 60, 190, 230).Comes(1.8f).Moves(120, 190, 1.9f, .4f).Moves(0, 190, 2.3f, .4f).Moves(120, 190, 2.7f, .4f).Moves(0, 190, 3.1f, .4f),
                Stove(60, Pic("💨", 190, 190, 130).Moves(230, 290, .5f, 3)),
                Friend("pip", -330, Pose.Point, 1.1f).Feels(Feeling.Effort, 1.8f),
                Friend("bear", 620, Pose.Clap).Feels(Feeling.Hungry))),
        ([("bear", "Pip, where is the lid?"), ("pip scared", "The lid? Oh no, I forgot it!")],
            Page(Place.Kitchen,
                Figure("pop", 60, 60, 100).Comes(2.4f).Moves(60, 330, 2.4f, .4f).Moves(190, -290, 2.8f, .8f).Sounds("fx:pop", 2.4f),
                Figure("pop", 60, 60, 90).Comes(4).Moves(-40, 380, 4, .4f).Moves(-210, -290, 4.4f, .8f).Sounds("fx:pop", 4),
                Stove(60),
                Friend("pip", -480, Pose.Think).Does(Pose.Head, 2),
                Friend("bear", 620, Pose.Point))),
        ([("pip happy", "Pop, pop, pop! It's snowing popcorn!")],
            Page(Place.Kitchen,
            [
                Friend("pip", -560, Pose.Jump),
                Friend("bear", 620, Pose.Catch, holds: "pop"),
                Stove(60),
                .. Enumerable.Range(0, 22).Select(i => Pop(60, i, .3f + i * .17f)),
            ])),
        ([("pip surprised", "Now it is popcorn! But where is it all?"), ("bear yummy", "Aaah! Mmm! More, please!")],
            Page(Place.Kitchen,
            [
                Friend("pip", -480, Pose.Think),
                Friend("bear", 380, Pose.Eat, 1.15f, holds: "🍿").Feels(Feeling.Chews),
                .. Enumerable.Range(0, 16).Select(i => Eaten(360, 110, i)),
            ])));

    // From step to step.
    // Behind the table somebody is busy with it.
    static Node Busy(string who, Pose pose, Sprite? holds, params IEnumerable<Node> with) => Group("busy", 0, 0, 0, 0,
    [
        Friend(who, 0, pose, .8f, who == "mouse" ? -60 : -150, holds),
        .. with,
    ]);

    public Node V2() => ShowRound("pip",
        ("🌽", ["First it is corn."], Busy("bear", Pose.Clap, null,
            Pic("🌽", 0, 60, 230))),
        ("corn seeds", ["Then we take the little seeds."], Busy("mouse", Pose.Cheer, null,
            Pic("corn seeds", 60, 60, 230))),
        ("pot", ["We put them in the hot pot, with a lid!", "Pop, pop, pop!"], Busy("mum", Pose.Ears, null,
            Jumping(0, 2, 3),
            Jumping(0, 5, 3.4f),
            Jumping(0, 8, 3.8f),
            Pic("pot", 0, 75, 250))),
        ("🍿", ["Now it is popcorn!"], Busy("panda", Pose.Eat, "🍿")));

    public Node V3() => TellAndAsk(Words.Retold(
        ("", "Corn jumps in the pot. What do we get?"),
        ("", "Dad cuts potatoes. What does he make?"),
        ("", "Tomatoes go into a bottle. What is it?"),
        ("", "What does the baker need for his bread?")), Telling.Photos).ToldOn(
        Page(Place.Kitchen,
            Pic("🌽", -130, -110, 250).Wobbles(10, .2f),
            Pic("pop", -60, -40, 70).Comes(.5f).Moves(60, 120, .5f, .3f).Moves(150, -20, .8f, .3f).Leaves(1.2f),
            Pic("pop", -60, -40, 80).Comes(.8f).Moves(80, 140, .8f, .3f).Moves(200, -20, 1.1f, .3f).Leaves(1.5f),
            Big("🍿", 200, -130, 330)),
        Page(Place.Kitchen,
            Friend("dad", -110, Pose.Cheer, .72f),
            Table(220, Ground, 350, 150, "#9BDB72"),
            Pic("🥔", 140, -80, 150),
            Big("🍟", 280, -50, 210).Comes(.7f)),
        Page(Place.Kitchen,
            Pic("🍅", -150, 60, 150).Moves(100, 130, .2f, .4f).Moves(200, -20, .6f, .3f).Leaves(.9f),
            Pic("🍅", -160, -200, 170),
            Pic("🍅", -30, -230, 170),
            Big("ketchup", 210, -110, 370)),
        Page(Place.Farm,
            Pic("wheat", -130, -90, 350).Wobbles(6, .2f),
            Pic("wheat", 40, -110, 370).Wobbles(6, .4f),
            Big("🍞", 260, -200, 200).Comes(.8f)));

    public Node V4() => Dialogue(
        ("panda yummy eats 🥦 at -480", "Fox, do you like vegetables?", "fox at 480, 🍟 at 205 -10 size .5, ketchup at -190 -15 size .48"),
        ("fox", "No, I don't. I like chips with ketchup.", "fox yummy eats 🍟, panda stands"),
        ("panda points", "And where do chips come from?"),
        ("fox proud", "From the shop!"),
        ("panda laughs", "No, Fox! They come from potatoes.", "🥔 at 75 -40 size .38, fox surprised"),
        ("fox surprised holds ketchup", "Oh! And ketchup?", "ketchup goes"),
        ("panda happy points", "It comes from tomatoes.", "🍅 at -50 -40 size .38, fox surprised"),
        ("fox proud shakehands", "Then I eat vegetables every day!", "ketchup comes, 🥦 at 335 -95 size .6, panda laughs"))
        .Behind(Table(0, Ground, 620, 250, "#FF9F7A"));

    public Node V5() => ChooseTheWord(Words.Asking(
        ("popcorn", "It jumps, and it says pop!"),
        ("chips", "They are long, yellow and salty."),
        ("ketchup", "Oops! Now my shirt is red, too."),
        ("wheat", "It's golden, and bread begins with it.")));

    static readonly (string Food, Sprite Looks, string From, Sprite Was, string Line)[] foods =
    [
        ("chips", PictureOf("chips"), "potato", "🥔", "First it is a potato. Now they are chips!"),
        ("popcorn", PictureOf("popcorn"), "corn", "🌽", "First it is corn. Now it is popcorn!"),
        ("ketchup", PictureOf("ketchup"), "tomato", "🍅", "First it is a tomato. Now it is ketchup!"),
        ("bread", "🍞", "wheat", "wheat", "First it is wheat. Now it is bread!"), ("cheese", "🧀", "milk", "🥛", "First it is milk. Now it is cheese!"),
    ];

    public Node V6()
    {
        const string ask = "Where does it all come from? Bring everything back!";
        // The first page is there before its line.
        Node Becomes(int i, float at) => Page(i % 2 == 0 ? Place.Farm : Place.Kitchen,
            Friend("pip", -620, Pose.Point),
            Big(foods[i].Was, 220, 40, 540).Turns(12, at - .5f, .2f).Turns(-12, at - .3f, .2f).Leaves(at),
            Big(foods[i].Looks, 220, 40, 540).Comes(at + .1f),
            Spark(-110, 250, at),
            Spark(540, 290, at + .1f),
            Spark(-90, -190, at + .2f),
            Spark(560, -150, at + .1f));
        static Node Spark(float x, float y, float at) => Big("✨", x, y, 130).Comes(at - .1f).Leaves(at + .8f);
        return LookFirst.ThenDrag(new C5_L23_V6(), Place.Farm,
            [.. foods.Select((f, i) => ("pip", f.Line, Becomes(i, i == 0 ? 3.2f : 1.9f)))],
            [.. new[] { 3, 0, 4, 2, 1 }.Select(i => (foods[i].Food, foods[i].Looks))], [],
            [.. foods.Select((f, i) => LookFirst.Goal(f.From,
                -720 + i * 360, 150, 330, 400,
                AsOne(Panel("card", 0, 0, 320, 380, Color.White.Fade(.85f)), Pic(f.Was, 0, 50, 230)),
                AsOne(new PopUp(), Pic(f.Looks, 70, -100, 190))))],
            [.. foods.Select(f => Ask(ask, $"{f.Food},{f.From}", "No, it doesn't come from that. Try again!"))]);
    }

    public Node V7() => Shadows(
        [
            .. Words.Retold(
                "Popcorn is corn that can jump.",
                "One potato makes lots of chips.",
                "Shake, shake … Too much ketchup!",
                "The wheat dances in the wind."),
            new("tomato", "🍅", "This tomato doesn't want to be ketchup.", ""),
        ], quick: true)
        .ToldOn(
            Told("popcorn", Place.Kitchen,
                [Stove(60), .. Enumerable.Range(0, 9).Select(i => Pop(60, i, .2f + i * .25f)), Friend("pip", -480, Pose.Jump)]),
            Told("chips", Place.Kitchen,
                Friend("dad", -520, Pose.Cheer),
                Table(160, Ground, 760, 230, "#9BDB72"),
                Figure("🥔", 160, 20, 280).Leaves(1),
                Figure("🍟", -30, 30, 260).Comes(1),
                Figure("🍟", 180, 30, 260).Comes(1.3f),
                Figure("🍟", 390, 30, 260).Comes(1.6f)),
            Told("ketchup", Place.Kitchen,
                Friend("fox", -450, Pose.Hold, 1.1f).Feels(Feeling.Surprised, 1.6f),
                Table(160, Ground, 760, 230, "#9BDB72"),
                Figure("🌭", 160, -20, 230),
                Pic("too much ketchup", 160, -45, 400).Comes(1.4f),
                Figure("ketchup", 160, 260, 290).Turns(-165, .1f, .3f)
                    .Moves(160, 300, .5f, .2f).Moves(160, 240, .8f, .2f).Moves(160, 300, 1.1f, .2f).Moves(160, 240, 1.4f, .2f)),
            Told("wheat", Place.Farm,
                [.. new[] { -420, -140, 140, 420 }.Select((x, i) => Figure("wheat", x, -90, 460)
                    .Turns(12, .2f + i * .1f, .6f).Turns(-12, 1 + i * .1f, .8f).Turns(8, 2 + i * .1f, .6f))]),
            Told("tomato", Place.Kitchen,
                Friend("panda", -620, Pose.Hold, holds: "ketchup").Walks(-380, .5f),
                Figure("🍅", 0, -190, 300).Moves(420, -190, .9f, 1.4f).Turns(360, .9f, 1.4f)));

    static Node Told(string word, Place place, params IEnumerable<Node> with) => Page(place, [.. with, Sign(word, 640, 330, 90)]);

    // On the farm things become food; at the table Bear eats it.
    public Node V8()
    {
        var part = new C5_L23_V8();
        // In the earth, on its stalk, on a bush, in the field and beside the cow.
        (float X, float Y, float Size)[] grows = [(-290, -250, 190), (-170, 110, 260), (170, -90, 190), (470, 90, 330), (560, -250, 190)];
        Node[] raw = [.. foods.Zip(grows, (f, at) => Findable(f.From, f.Was, at.X, at.Y, at.Size))];
        Node[] ready = [.. foods.Select((f, i) => Findable(f.Food, f.Looks, -380 + i * 280, 30, 245))];
        Node[] becomes = [.. foods.Zip(grows, (f, at) => Later(Pic(f.Looks, at.X, at.Y, Math.Max(250, at.Size), new Springy())))];
        Node[] left = [.. ready.Select(r => Later(Pic("plate", r.Position.X, -20, 190, new Springy())))];
        part.rightAnswersItems = [.. becomes, .. left];
        var scene = LookFirst.ThenTap(part, Place.Farm, [],
        [
            HighGround.Grass(-10),
            Oval(-290, -280, 330, 130, "#B9855C", "#7A5238"),
            Flat("stalk", -170, -20, 24, 210, "#5DB05F", 11),
            Pic("🌿", -130, -70, 130),
            Pic("bush", 170, -110, 340),
            Pic("wheat", 350, 60, 280),
            Pic("wheat", 600, 60, 280),
            Pic("🐄", 780, -150, 300),
            Friend("pip", -760, Pose.Point),
            .. becomes,
        ], [.. raw, .. ready],
            Ask("Let's make chips! What do we need?", "potato"),
            Ask("Let's make popcorn! What do we need?", "corn"),
            Ask("The bread is for Bear. What does it come from?", "wheat"),
            Ask("Fox wants ketchup! What is red and round?", "tomato"),
            Ask("And now some cheese! What do we need?", "milk"),
            Ask("Bear is hungry! He eats what comes from corn.", "popcorn"),
            Ask("Now he eats what comes from wheat.", "bread"),
            Ask("It's red, and it comes from tomatoes.", "ketchup"),
            Ask("It was a potato. Now Bear wants salt on it.", "chips"),
            Ask("One is left! It comes from milk.", "cheese"));
        var bear = Friend("bear", -750, Pose.Cheer, .95f);
        (part.eater, part.meals) = (bear.Get<Actor>(), [.. raw.Select(_ => (Sprite?)null), .. foods.Select(f => f.Looks)]);
        var table = Later(Group("table", 0, 0, 0, 0, [bear, Table(180, Ground, 1440, 270, "#FF9F7A"), .. left]));
        foreach (var food in ready) table.Add(food);
        scene.Add(table);
        (part.quizPanelList, part.quizIdxListForPanel) = ([table], [5]);
        return WithCounter(scene, part).Ends("bear", "And now I want cake!");
    }
}
