using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody brings breakfast from home, and everybody wants the others'.</summary>
public sealed class C5_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Breakfast round the world", "🥐");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Kitchen,
        Place.Restaurant,
        Place.Park,
        Place.Hills,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Classroom,
    ];

    public override string[] Hosts => ["mei", "panda", "fox", "mum"];

    public override Word[] Words =>
    [
        new("pancake", "🥞", "Fox has pancakes with honey.", "What does Fox turn in the pan?"),
        new("toast", "toast", "Dad makes toast. It's warm and brown.", "What does Dad make from bread?"),
        new("croissant", "🥐", "A croissant looks like the moon.", "What has the shape of the moon?"),
        new("waffle", "🧇", "The waffle has little squares.", "What can you eat square by square?"),
        new("porridge", "porridge", "Bear eats porridge with a spoon.", "What can't Bear eat with a fork?"),
    ];

    public override Phrase[] Phrases => [("She has noodles for breakfast.", "🍜"), "Let's have pancakes!"];

    public override Phrase[] Tale => ["Everybody brings breakfast from home.", "Fox tries Panda's dumplings, Panda tries Fox's pancakes, and both want more."];

    const string Window = "waffle with a hole";

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint(Window, 512, canvas =>
    {
        using var hole = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.SaveLayer();
        ((Sprite)"🧇").Paint(canvas, new(0, 0, 512, 512));
        canvas.DrawOval(256, 278, 128, 84, hole);
        canvas.Restore();
    });

    static Node Breakfast(string who, float x, Sprite food, float from = 0) =>
        Friend(who, from == 0 ? x : from, holds: food).Walks(x);

    public Node V1() => Story(
        ([("mei", "Good morning! Today we're having breakfast at school.")],
            Page(Place.Classroom,
                Friend("mei", 0, Pose.Cheer, 1.1f, Ground + 70),
                Table(0, Ground, 1000, 220, "#FFE08A"),
                Big("🍽️", -330, -45, 220),
                Big("🍽️", 330, -45, 220))),
        ([("fox", "I have pancakes."), ("panda", "And I have dumplings.")],
            Page(Place.Classroom, Breakfast("fox", -380, "🥞", -1150), Breakfast("panda", 380, "🥟", 1150))),
        ([("fox", "Mmm! What is that? Can I try one?"), ("panda", "Yes, of course. Can I try a pancake?")],
            Page(Place.Classroom,
                Friend("fox", -200, Pose.Point),
                Friend("panda", 330, holds: "🥟"),
                Table(-690, Ground, 330, 230, "#FFE08A"),
                Big("🥞", -690, Ground + 310, 200))),
        ([("fox", "Dumplings are great! I want more!"), ("panda", "Pancakes are great! I want more, too!")],
            Page(Place.Classroom,
                Friend("fox", -330, Pose.Eat, 1.15f, holds: "🥟").Feels(Feeling.Yummy),
                Friend("panda", 330, Pose.Eat, 1.15f, holds: "🥞").Feels(Feeling.Yummy))),
        ([("bear", "And who wants to try my porridge?"), ("fox", "We do! Where are the spoons?")],
            Page(Place.Classroom,
                Friend("fox", -560).Gets("🥄", 3).Does(Pose.Hold, 3),
                Friend("panda", 600).Gets("🥄", 3.3f).Does(Pose.Hold, 3.3f),
                Breakfast("bear", 0, "porridge", 1250))),
        ([("mei", "It's nine o'clock! Time for lessons."), ("fox", "I can't get up. I'm too full!")],
            Page(Place.Classroom,
                Friend("mei", -600, Pose.Point),
                Clock(9, 0, -200, 250, 330),
                Friend("fox", 150, Pose.Lie),
                Flat("stool", 720, -259, 340, 172, "#F47F6E", 40),
                Friend("panda", 720, Pose.Sit))));

    // Behind the table somebody has breakfast.
    static Node Eats(string who, Pose pose, Sprite? food, params IEnumerable<Node> with) => Group("breakfast", 0, 0, 0, 0,
    [
        Friend(who, 0, pose, .82f, -190, food),
        .. with,
    ]);

    public Node V2() => ShowRound("panda",
        ("🥞", ["Fox throws his pancake up high.", "It comes down on his head!"], Eats("fox", Pose.Cheer, null,
            Pic("pancake", 0, 300, 190).Moves(0, 440, .5f, .5f).Turns(360, .5f, 1).Moves(0, 265, 2.8f, .3f))),
        ("toast", ["Dad waits for his toast.", "Hop! It flies right into his hand."], Eats("dad", Pose.Hold, null,
            Pic("toast", -120, 60, 150).Moves(-60, 400, 2.5f, .3f).Moves(-60, 60, 2.8f, .3f))),
        ("🥐", ["Grandma has a croissant for breakfast.", "Who ate the other half? Mouse!"], Eats("grandma", Pose.Hold, "🥐",
            Friend("mouse", 190, Pose.Eat, .95f, -130, "🥐").Feels(Feeling.Chews).Comes(4.2f))),
        ("🧇", ["Jun has a waffle for breakfast.", "The honey is on his nose."], Eats("jun", Pose.Eat, "🧇",
            Oval(-6, 108, 44, 52, "#FFC93C", "#F29A1F").Comes(2.6f))),
        ("porridge", ["And Bear has porridge for breakfast.", "One bowl? No, three!"], Eats("bear", Pose.Eat, "porridge",
            Pic("porridge", -110, 55, 130).Comes(2.8f),
            Pic("porridge", 110, 55, 130).Comes(3.3f))));

    public Node V3() => TellAndAsk(Words, Telling.Book);

    public Node V4() => TalkAndAsk(
        [
            ("mei", "What do you have for breakfast, Grandpa?", "🧇 at -110 -30 size .5, 🍓 at 20 -55 size .3"),
            ("grandpa eats 🍜", "I have noodles. And you?"),
            ("mei holds 🧇", "I have a waffle with strawberries.", "🧇 goes"),
            ("grandpa surprised", "A waffle? It looks like a window!", "🧇 comes at 350 90 size .75"),
            ("mei eats 🧇", "Then I eat a window every day!", $"🧇 becomes {Window}, 🧇 at 580 165 size 1.5, grandpa happy stands"),
        ],
        [("noodles", "🍜"), ("waffle", PictureOf("waffle")), ("toast", PictureOf("toast"))],
        ("What does Grandpa have for breakfast?", "noodles", "Yes! He has noodles."),
        ("And what does Mei have?", "waffle", "Yes! She has a waffle with strawberries."))
        .Behind(Table(0, Ground, 620, 250, "#FFE08A"));

    // Everybody dreams of breakfast, and has it as soon as its word has come.
    public Node V5()
    {
        Node Hungry(int i, string who, float size, Pose pose, Sprite food, params IEnumerable<Node> more) =>
            Wanted.By(i, Words[i].Text, who, size, Feeling.Hungry, food, pose, food, more);

        return Wanted.Words(Place.Hills, [HighGround.Grass(-70)],
            [
                Hungry(0, "fox", .78f, Pose.Cheer, "pancake", Pic("pancake", -760, 330, 150).Bobs(0, 90, .2f, .4f)),
                Hungry(1, "dad", .7f, Pose.Eat, "toast"),
                Hungry(2, "mouse", 1.15f, Pose.Eat, "🥐"),
                Hungry(3, "jun", .85f, Pose.Eat, "🧇", Pic(Window, 380, 330, 170).Comes(.6f)),
                Hungry(4, "bear", .74f, Pose.Eat, "porridge", Pic("porridge", 670, -165, 110).Comes(.6f), Pic("porridge", 850, -165, 110).Comes(.9f)),
            ],
            ("toast", "Dad wants something warm and brown.", "Crunch! Who is so loud?"),
            ("pancake", "Fox wants something flat and round.", "Flip it, Fox!"),
            ("porridge", "Bear has a spoon, but no breakfast.", "Careful, it's hot!"),
            ("croissant", "Mouse wants a little moon.", "Now it's only half a moon."),
            ("waffle", "What does Jun want?", "I can count its windows."));
    }

    public Node V6() => Shadows(Words.Retold(
        "One, two, three pancakes make a tower.",
        "Pop! The toast is ready.",
        "My croissant is only crumbs now.",
        "The waffle catches all the honey.",
        "Blow! The porridge is still hot."), quick: true)
        .WithoutCards(
            Box(0, 215, 1800, 420, 40, "#D9A06B", "#B97B4B"),
            Box(0, 225, 1740, 350, 24, "#FFF1D6", "#FFE0B0"),
            Flat("shelf", 0, 70, 1860, 34, "#A9704A"))
        .ToldOn(
            AtTable("pancake",
                Friend("panda", -560, Pose.Clap, 1.1f),
                Pic("pancake", 100, 700, 360).Moves(100, -38, .2f, .5f),
                Pic("pancake", 100, 700, 360).Moves(100, 27, .9f, .5f),
                Pic("pancake", 100, 700, 360).Moves(100, 92, 1.6f, .5f)),
            AtTable("toast",
                Friend("dad", -560, Pose.Hold).Feels(Feeling.Happy),
                Pic("toast", 100, -140, 260).Moves(100, 260, .3f, .3f).Moves(100, 30, .6f, .3f).Sounds("fx:pop", .3f),
                Flat("toaster", 100, -45, 380, 190, "#E5484D", 50),
                Flat("slot", 100, 40, 290, 16, "#7A2436", 8)),
            AtTable("croissant",
                Friend("mei", -560, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Looks(-7, 3),
                Pic("crumbs", 60, -15, 300),
                Friend("mouse", 560, Pose.Laugh, 1.2f).Feels(Feeling.Chews)),
            AtTable("waffle",
                Friend("bear", -560, Pose.Clap).Feels(Feeling.Hungry),
                Pic("🧇", 100, 0, 420),
                Pic("🍯", 260, 300, 230).Turned(125),
                Box(172, 150, 26, 220, 13, "#FFC93C", "#F29A1F").Comes(.5f)),
            AtTable("porridge",
                Friend("bear", -480, Pose.Kneel, 1.05f).Feels(Feeling.Surprised),
                Pic("💨", -190, 60, 190).Moves(-90, 60, .3f, .8f),
                Pic("porridge", 180, 10, 400)));

    static Node AtTable(string word, params IEnumerable<Node> with) =>
        Page(Place.LivingRoom, [Table(120, Ground, 820, 220, "#FFE08A"), .. with, Sign(word, 640, 330, 90)]);

    public Node V7() => Spell(Words[1], "e");

    // They all sit at one long table, and whatever is found is eaten.
    public Node V8()
    {
        const float step = 196, top = -115;
        static Node Guest(int i, string name, string who, float size, Sprite food, Pose pose = Pose.Eat, params Node[] more)
        {
            var x = -350 + i * step;
            Node Behind(Node friend, params IEnumerable<Node?> on) => AsOne(
            [
                friend,
                Box(x, top - 110, step + 1, 220, 0, i % 2 == 0 ? "#FF9F8A" : "#FFF1DC", i % 2 == 0 ? "#F07F6E" : "#FFE0B8"),
                Box(x, top, step + 1, 30, 0, i % 2 == 0 ? "#FFB5A3" : "#FFFBF2"),
                .. on,
            ]);
            return Playing(name, x, 20, step, 440,
                Behind(Friend(who, x, Pose.Stand, size, -190).Feels(Feeling.Hungry), Pic(food, x, top + 58, 165)),
                Behind(Friend(who, x, pose, size, -190, pose == Pose.Eat ? food : null).Feels(Feeling.Yummy), more));
        }

        return Closing(new CardQuizPart().LooksFor(Place.Classroom, [Host()],
            [
                Guest(0, "croissant", "mouse", 1.05f, "🥐"),
                Guest(1, "pancake", "fox", .64f, "🥞", Pose.Cheer, Pic("pancake", -154, 400, 130).Moves(-154, 235, .1f, .4f).Wobbles(10, .5f)),
                Guest(2, "porridge", "bear", .6f, "porridge", Pose.Eat, Pic("porridge", 42, top + 45, 120).Comes(.5f)),
                Guest(3, "waffle", "jun", .72f, "🧇"),
                Guest(4, "dumpling", "panda", .6f, "🥟"),
                Guest(5, "toast", "dad", .6f, "toast"),
                Guest(6, "noodles", "owl", .78f, "🍜"),
            ],
            ("Fox throws it up high. It's flat and round.", "pancake"),
            ("It looks like a big smile.", "croissant"),
            ("It looks like a window, but we eat it.", "waffle"),
            ("It's white and soft. You need a spoon.", "porridge"),
            ("It was white bread. Now it's brown.", "toast"),
            ("They're long and thin, and Owl has them in a bowl.", "noodles"),
            ("Panda makes them. There is meat inside.", "dumpling"),
            ("Put a red berry on top, and take your spoon.", "porridge"),
            ("Count the little squares before you bite!", "waffle"),
            ("Pop! It jumps up, and it says crunch.", "toast")), Grows.Cake)
            .Ends("mum", "Cake for breakfast? Only today!");
    }
}
