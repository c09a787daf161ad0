using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Fox is a magician whose assistant does all the work. In the end he disappears, and eats popcorn in the audience.</summary>
public sealed class C10_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The magic show", "🎩");

    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Circus,
        Place.Theatre,
        Place.Street,
        Place.Party,
        Place.Circus,
        Place.Theatre,
        Place.Circus,
        Place.Theatre,
    ];

    public override string[] Hosts => ["fox", "zarir", "zarir", "fox", "pip", "mouse", "mouse", "zarir", "fox"];

    public override Word[] Words =>
    [
        new("magician", Magician),
        new("assistant", Assistant),
        new("audience", Audience),
        new("dove", Dove),
        new("appear", Appear),
        new("disappear", Disappear),
    ];

    public override Phrase[] Phrases => ["What will happen next?", "The scarf will turn into a dove.", "It won't disappear!"];

    public override Phrase[] Tale => ["Fox is a magician for one evening.", "His last trick makes the magician himself disappear."];

    const string Hat = "🎩", Wand = "🪄", Dove = "🕊️", Scarf = "silk-scarf";
    const string Magician = "magician", Assistant = "assistant", Audience = "audience", Appear = "appear", Disappear = "disappear";

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (name, colour) in new[] { ("red", Color.Red), ("blue", Color.Blue), ("green", Color.Green) })
            Sprite.Paint($"{name}-hat", () =>
            [
                Flat("crown", 0, 40, 360, 430, colour, 40),
                Flat("light", -120, 60, 50, 330, colour.Lighter(.3f), 25),
                Flat("band", 0, -90, 364, 80, Color.White, 0),
                Pill("brim", 0, -180, 590, 100, colour.Darker(.2f)),
            ]);
        Sprite.Paint(Magician, () => [Pic(Doing("fox", Pose.Point), 0, -50, 500), Pic(Hat, 20, 215, 210), Pic(Wand, -230, 100, 210)]);
        Sprite.Paint(Assistant, () => [Pic(Doing("mouse", Pose.Stand), -70, -30, 560), Pic(Hat, 180, -60, 260), Pic("⭐", 180, 130, 110)]);
        Sprite.Paint(Audience, () =>
        [
            .. new Sprite[] { "🐻", "🐼", "🐰", "🐱", "🐶", "head of a frog" }.Zip(InRows(6, 3, 195, 230, 0, 60), (who, at) => Pic(who, at.X, at.Y, 200)),
            Flat("seats", 0, -235, 590, 130, Color.Red, 40),
            Pic("👏🏻", 0, -190, 190),
        ]);
        Sprite.Paint(Appear, () =>
        [
            Pic("🌹", 0, 90, 400),
            Pic(Hat, 0, -170, 330).Turned(-180),
            Pic("✨", -190, 170, 180),
            Pic("✨", 190, 170, 180),
        ]);
        Sprite.Paint(Disappear, () => [Pale(Pic("🌹", 0, 90, 400)), Pic(Hat, 0, -170, 330).Turned(-180), Pic("💨", 170, 130, 280)]);
    }

    static Node Pale(Node thing)
    {
        thing.Opacity = .3f;
        return thing;
    }

    static Node Conjurer(float x,
        Pose pose = Pose.Stand, float size = 1.2f, Sprite? holds = null) => Friend("fox", x, pose, size, holds: holds, wears: Hat);

    /// <summary>Heads in the first row, seen from behind the stage.</summary>
    static IEnumerable<Node> Seats(params IReadOnlyList<string> who) =>
    [
        .. who.Select((name, i) => Friend(name, (i - (who.Count - 1) / 2f) * 330, Pose.Clap, .9f, -470)),
        Flat("seats", 0, -420, 1920, 150, "#C2303B", 40),
    ];

    public Node V1() => By(new C10_L06_V1(), () => Story(
        ([("fox proud", "Good evening, dear audience! I'm the magician.")],
            Page(Place.Theatre, Friend("fox", 0, Pose.Bow, 1.4f).Does(Pose.Shoulders, 2).OnFace(Pic(Hat, 0, 0, 0), -.24f, .95f))),
        ([("mouse friendly", "And I'm his assistant. He's over here, everybody.")],
            Page(Place.Theatre, Friend("mouse", -430, Pose.Point, 1.6f), Friend("fox", 260, Pose.Stand, 1.3f).OnFace(Pic(Hat, 0, 0, 0), -.2f, .95f))),
        ([("fox proud", "The scarf will turn into a dove. One, two, three!")],
            Page(Place.Theatre,
                Conjurer(-300, Pose.Point, 1.3f, null),
                Pic(Wand, -80, 60, 220).Turns(-30, .5f, .3f).Turns(20, 1, .3f),
                new AnimateObjectListC10_L06 { anim_interval = .25f, isOneplay = true }.Turns(
                    Pic("✨", 60, 160, 130),
                    Pic("✨", 170, 80, 150),
                    Pic("✨", 260, 190, 130)),
                Pic(Scarf, 360, 20, 420))),
        ([("bear laughs", "It turned into a sock!")],
            Page(Place.Theatre,
                Friend("bear", -520, Pose.Laugh, 1.2f),
                Conjurer(180, Pose.Hold, 1.25f, "🧦").Feels(Feeling.Surprised),
                Pic("🦶🏻", 520, -310, 150))),
        ([("mouse", "Say the magic word first!")],
            Page(Place.Theatre, Conjurer(330, Pose.Listen, 1.25f), Friend("mouse", -110, Pose.Mouth, 1.6f))),
        ([("fox happy", "Please? Oh! A dove! And another one!")],
            Page(Place.Theatre,
                Conjurer(0, Pose.Cheer, 1.25f),
                Pic(Dove, -900, 400, 200).Moves(-220, 130, .3f, .9f),
                Pic(Dove, 900, 400, 200).Moves(220, 130, .8f, .9f),
                Pic(Dove, -900, 100, 200).Moves(-20, 400, 1.3f, .9f),
                Pic(Dove, 900, 0, 200).Moves(330, -220, 1.8f, .9f))),
        ([("pip happy", "What will happen next?")],
            Page(Place.Theatre, Seats("bear", "pip", "panda", "rabbit"))),
        ([("fox", "My assistant will disappear in this box.")],
            Page(Place.Theatre,
                Conjurer(-460, Pose.Point, 1.2f),
                Pic("magic-box", 160, -60, 620),
                Friend("mouse", 700, Pose.Stand, 1.5f).Feels(Feeling.Surprised))),
        ([("mouse angry", "No, I won't disappear! It's dark in there.")],
            Page(Place.Theatre, Friend("mouse", -330, Pose.Shoulders, 1.8f), Pic("magic-box", 400, -60, 600))),
        ([("fox", "It's easy, look! You just go in and …")],
            Page(Place.Theatre,
                Conjurer(-160, Pose.Run, 1.1f).Moves(280, Ground, .5f, 1.1f).Leaves(1.8f),
                Pic("magic-box", 300, -60, 620),
                new DelayObjectListC10_L06 { anim_interval = [1.9f, .3f, .3f, .5f] }.Turns(
                    Group("nothing yet", 0, 0, 0, 0),
                    Pic("smoke", 300, 20, 260),
                    Pic("smoke", 300, 60, 430),
                    Pic("smoke", 300, 110, 620)),
                Friend("mouse", -640, Pose.Stand, 1.5f))),
        ([("mouse surprised", "He's gone! That wasn't the plan!")],
            Page(Place.Theatre, Friend("mouse", -240, Pose.Head, 1.8f), Pic("magic-box", 400, -60, 620), Pic(Hat, 60, -290, 190))),
        ([("fox", "Psst, Bear! Is this magician any good?")],
            Page(Place.Theatre,
                Friend("bear", -420, Pose.Stand, 1.2f, -470).Feels(Feeling.Surprised),
                Friend("fox", 60, Pose.Eat, 1.2f, -440, holds: "🍿"),
                Friend("panda", 520, Pose.Stand, 1.15f, -470),
                Flat("seats", 0, -420, 1920, 150, "#C2303B", 40)))));

    public Node V2()
    {
        var part = new C10_L06_V2();
        string[] colours = ["red", "blue", "green"];
        (string Who, string Line, Node Page)[] show =
        [
            ("zarir happy", "I've got three hats: a red one, a blue one and a green one.", Circus(Hats(""), Zarir(Pose.Bow))),
            ("zarir",
                "My dove goes under the red hat. Good night, dove!",
                Circus(Pic(Dove, -60, -250, 200), Hats("").Moves(0, 120, 0, .01f).Moves(0, 0, 1.7f, .6f), Zarir(Pose.Point))),
            ("zarir", "The hats dance, and the music stops. Where will she appear?", Circus(Hats("red"), Zarir(Pose.Dance))),
            ("zarir surprised",
                "You've got good eyes! So it's an egg's turn now.",
                Circus(Pic(Dove, -60, -240, 230).Moves(-60, 330, .3f, 1), Pic("🥚", 250, -250, 170).Comes(1.6f), Zarir(Pose.Cheer))),
            ("zarir", "The egg isn't under red, and it isn't under green.", Circus(Hats(""), Zarir(Pose.Think))),
            ("zarir shy", "I forgot where it is. Can you tap the hat?", Circus(Hats("blue"), Zarir(Pose.Head))),
            ("mouse happy", "I want to disappear, too!",
                Circus(
                    Pic("🥚", 250, -250, 170),
                    Friend("mouse", 100, Pose.Jump, 1.4f).Moves(560, -250, 1, .8f).Leaves(1.9f),
                    Hat3("green-hat", 560, 160).Moves(560, -130, 1.6f, .4f),
                    Zarir(Pose.Point))),
            ("zarir worried", "Mouse? Mouse! Which hat are you in?", Circus(Hats(""), Zarir(Pose.Shout))),
            ("mouse", "My hat is the colour of grass.", Circus(Hats("green"), Zarir(Pose.Listen))),
            ("zarir happy", "Here she is, and she's wearing the egg!", Circus(Friend("mouse", 330, Pose.Cheer, 1.8f, wears: "🥚"), Zarir(Pose.Clap))),
        ];
        part.data = [.. show.Select(s => new Data { obj = s.Page, txt = [s.Line], sound = [Spoken(s.Line, s.Who)] })];
        return Scene(part, show.Select(s => s.Page));

        static Node Zarir(Pose pose) => Friend("zarir", -620, pose, 1.15f);
        static Node Circus(params IEnumerable<IPiece?> with) => Page(Place.Circus, with);
        static Node Hat3(Sprite hat, float x, float y) => Pic(hat, x, y, 340);

        // Where one is to be found, all three can be touched.
        Node Hats(string right) => Group("hats", 0, 0, 0, 0, colours.Select((colour, i) =>
        {
            var hat = Findable(colour, $"{colour}-hat", -80 + i * 350, -130, 340);
            hat.Name = $"the {colour} hat";
            if (right == "") return Hat3($"{colour}-hat", -80 + i * 350, -130);
            if (right != colour) return hat.Calls(part.WrongClick);
            hat.Add(new Button { Clicked = { { part.CorrectClick } } });
            return hat;
        }));
    }

    public Node V3()
    {
        (string Sentence, string Right, string Wrong, Node Seen)[] asked =
        [
            ("The coin will [disappear], and nobody can see it.", "Bye-bye, coin!",
                "But we can't see the coin any more!",
                Act(Pic("🪙", 60, 210, 380).Grows(.5f, 1, 1.2f), Pic("💨", 360, 230, 240))),
            ("The hat is empty. Wait, a dove will [appear]!", "Hello! Coo, coo!",
                "The dove wants to come out.",
                Act(Pic(Hat, 215, 150, 360).Turned(-180), Pic("✨", 215, 360, 150))),
            ("The frog will [turn] into a prince.", "He still likes flies.", "First a frog, then a prince …",
                Act(Pic("🐸", 0, 190, 330), Pic("shape arrow #FF9F4A", 230, 200, 150), Pic("🤴", 460, 190, 330))),
            ("A magician needs somebody who helps: an [assistant].",
                "A good assistant does all the work.", "Who holds the hat?",
                Act(Friend("mouse", 215, Pose.Hold, 1.25f, -30, holds: Hat).Meant())),
            ("Fox bows, and the [audience] claps.",
                "Our audience is wonderful. Bravo!", "Who's sitting in the theatre?",
                Act(
                    Friend("bear", -60, Pose.Clap, .8f, -40),
                    Friend("panda", 215, Pose.Clap, .8f, -40),
                    Friend("rabbit", 490, Pose.Clap, .86f, -40))),
            ("Nobody knows what will [happen] next.", "Fox doesn't know, either.",
                "Read the end again: \"next\".",
                Act(Friend("fox", 215, Pose.Shoulders, .76f, -40, wears: Hat))),
        ];
        var part = new C10_L06_V3();
        var scene = SentenceScenes.Gaps(part, Place.Theatre, SentenceBook.Subtitled, [.. asked.Select(a => (a.Sentence, a.Seen))]);
        foreach (var (problem, a) in part.problems.Zip(asked))
        {
            (problem._wrongDescription, problem._wrongAudio) = (a.Wrong, Spoken(a.Wrong));
            var card = part.cards.First(c => c._identifier == problem._answer);
            (card._rightdescription, card._rightaudio) = (a.Right, Spoken($"{SentenceScenes.Whole(a.Sentence)} {a.Right}"));
        }
        return scene;

        static Node Act(params IEnumerable<Node> with) => Page(Place.Theatre, Group("act", -333, -361, 0, 0, with).Sized(1.55f));
    }

    public Node V4() => Dialogue(
        ("bear shy 🎂", "Fox, can you make my cake disappear?", "fox happy"),
        ("fox happy points", "Of course! Close your eyes.", "bear eyes, 🎂 at 0 -170 size 1"),
        ("bear listens", "I can hear the magic. It says: munch, munch.", "fox eats 🎂, 🎂 size .6"),
        ("fox chews", "Open your eyes! The cake is gone!", "🎂 goes, bear surprised"),
        ("bear surprised", "Wonderful! Now it will appear again, won't it?", "fox worried"),
        ("fox worried shoulders", "Er … it won't appear today.", "bear think"),
        ("bear laughs", "Then your lunch will disappear, too. I'm a magician now!", "🍝 at -260 -190 size .7, bear eats, fox surprised"));

    // Each word that the child can read comes into the show.
    public Node V5() => ReadTheCard(
    [
        (Taught("magician", "The magician! And his name is Fox."), Friend("fox", -440, Pose.Hold, .74f, holds: Wand, wears: Hat)),
        (Taught("assistant", "The assistant! She knows all his tricks."), Friend("mouse", -190, Pose.Hold, 1, holds: Hat)),
        (Taught("audience", "The audience! Clap, clap, clap."),
            Group("audience", 110, -215, 330, 260,
                Friend("bear", -100, Pose.Clap, .5f, -130),
                Friend("rabbit", 20, Pose.Clap, .56f, -130),
                Friend("panda", 130, Pose.Clap, .5f, -130))),
        (Taught("dove", "The dove! She lives in a hat."), Pic(Dove, 400, -40, 200)),
        (Taught("appear", "It appeared! It smells of magic."), Pic(Appear, 590, -215, 260)),
        (Taught("disappear", "It disappeared! Where is it now?"), Pic(Disappear, 830, -215, 260)),
    ]).Asks(
        ("He has a wand, and his hat is too big.", "magician"),
        ("She helps him on the stage.", "assistant"),
        ("They sit, watch and clap.", "audience"),
        ("She's white, and she says coo.", "dove"),
        ("First nothing, then a rose! What did it do?", "appear"),
        ("First a rose, then only smoke!", "disappear"));

    // What is right jumps into the light, and the old thing has turned into it.
    public Node V6()
    {
        var scene = PicturesWithReplies.Of(new C10_L06_V6(), Place.Circus,
            [("dove", PictureOf("dove")), ("flowers", "💐"), ("rabbit", "🐰"), ("balloon", "🎈"), ("cake", "🎂")],
            (Scarf, "It will get wings and fly away.", "dove", "The scarf turned into a dove!", "That has no wings."),
            ("☂️", "It will stand in a vase and smell lovely.", "flowers", "Now it's raining roses.", "That doesn't go into a vase."),
            (Hat, "Two long ears will come out.", "rabbit", "She waited for an hour.", "Where are the long ears?"),
            ("🔴", "It will get bigger and bigger and go up.", "balloon", "Hold it! Too late.", "That can't fly on a string."),
            ("🥁", "Somebody will blow out candles on it.", "cake", "Boom, boom, yum!", "Candles? Not on that!"));
        foreach (var card in scene.Get<C10_L06_V6>()!.cardTransList)
        {
            (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            card["face"]["Image"].Fill(-14);
            card["right"].Add(new ComesAlive { Waits = card["face"], Stays = false });
        }
        (scene["frame"].Get<Shape>()!.Color, scene["frame"].Get<Shape>()!.Shadow) = (Color.Clear, 0);
        return scene.Lying(Group("light", 0, 0, 0, 0,
            Ring(),
            Scenic.Cut("M 60 540 L 330 540 L 560 -60 L -170 -60 Z", 4, "#FFF6C890", "#FFF6C820"),
            Scenic.Oval(195, -60, 730, 130, "#5B8DEF", "#3D6BD0"),
            Scenic.Oval(195, -48, 660, 96, "#FFE27A", "#FFC93C")));
    }

    public Node V7()
    {
        (string Name, Sprite Before, Node After, string Asks, string Says)[] tricks =
        [
            ("scarf", Scarf, Big(Dove, 0, 0, 460), "The scarf will turn into …", "… a dove!"),
            ("egg", "🥚", Big("🐥", 0, 0, 430), "The egg will turn into …", "… a chick!"),
            ("pumpkin", "🎃", Big("pumpkin-coach", 0, 0, 520), "The pumpkin will turn into …", "… a coach!"),
            ("frog", "🐸", Big("🤴", 0, 0, 460), "The frog will turn into …", "… a prince!"),
            ("stone", "🪨", Big("🎂", 0, 0, 440), "The stone will turn into …", "… a cake!"),
            ("box", "📦", Friend("fox", 0, Pose.Eat, 1, -250, holds: "🍿"), "And the box will turn into …", "… Fox with popcorn!"),
        ];
        return LookFirst.ThenBring(new introDrag6Answerpart(), Place.Theatre,
            [
                ("mouse",
                    "The magician is at lunch, so you do the magic!",
                    Page(Place.Theatre, Friend("mouse", -300, Pose.Shoulders, 1.8f), Pic(Hat, 330, -230, 280), Pic("🍴", 330, 60, 230))),
                ("mouse happy", "Touch each thing with the wand.",
                    Page(Place.Theatre, Friend("mouse", -330, Pose.Point, 1.8f), Pic(Wand, 330, 20, 560))),
            ],
            [.. tricks.Select(t => (t.Name, (Sprite?)Wand))],
            [
                .. tricks.Select((t, i) => new Lacking(
                [
                    Pill("light", 60, 110, 860, 620, "#FFF3C455"),
                    Pill("table", 60, -125, 640, 90, "#7A4FC0"),
                    Friend("mouse", -660, i % 2 == 0 ? Pose.Point : Pose.Cheer, 1.5f),
                    .. tricks.Take(i).Select((done, at) => Pic("⭐", -190 + at * 110, 448, 90)),
                ])
                {
                    Asks = ("mouse", t.Asks),
                    Answers = [new(t.Name, Magic(t.Name, t.Before, t.After), ("mouse happy", t.Says))],
                }),
            ]);

        static Node Magic(string name, Sprite before, Node after)
        {
            var thing = Pic(before, 0, 0, 400);
            return LookFirst.Goal(name,
                60, 110, 460, 460, thing,
                Group("", 0, 0, 460, 460, new Instead { of = thing }, after, Pic("✨", -250, 170, 170), Pic("✨", 250, 170, 170)));
        }
    }

    public Node V8()
    {
        (string Line, string[] Cards)[] tricks =
        [
            ("I wave my wand.", ["wand"]),
            ("First comes the scarf, and then the dove.", ["scarf", "dove"]),
            ("I take a coin from the hat. First the coin!", ["coin", "hat"]),
            ("The key opens the box. There's an egg in it.", ["key", "egg"]),
            ("Cards up, hat off, and there's the egg!", ["cards", "hat", "egg"]),
            ("The wand touches the egg, and it will turn into a dove.", ["wand", "egg", "dove"]),
        ];
        (string Name, Sprite Picture)[] things =
        [
            ("wand", Wand),
            ("hat", Hat),
            ("dove", PictureOf("dove")),
            ("scarf", Scarf),
            ("coin", "🪙"),
            ("cards", "🃏"),
            ("egg", "🥚"),
            ("key", "🗝️"),
        ];
        var part = new C10_L06_V8
        {
            firstSound = Spoken("Listen to my trick, and tap everything in the right order!"),
            hitCrowd = "fx:win",
            problems = [.. tricks.SelectMany(t => t.Cards.Select((card, i) => new Question
            {
                _questionAudio = Spoken(t.Line),
                _answer = card,
                _questionText = i == t.Cards.Length - 1 ? "1" : "",
            }))],
        };
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.cardTransList = [.. things.Zip(InRows(8, 4, 368, 276, 215, 186), (t, at) => Prop(t.Name, t.Picture, at.X, at.Y))];
        return On(Place.Circus, Scene(part,
        [
            Flat("cloth", 215, 40, 1470, 260, "#D8C6F4", 30),
            Flat("shelf", 215, 178, 1520, 36, "#9B6BD6", 18),
            Flat("shelf", 215, -98, 1520, 36, "#9B6BD6", 18),
            Ring(),
            Friend("zarir", -730, Pose.Point, 1, wears: Hat),
            .. part.cardTransList,
            Later(Named("right", Pic("🎶", -560, 250, 130))),
            Later(Named("cheer", AsOne(new Confetti()))),
        ]));

        // From its shelf it flies into the ring, and back after the trick.
        static Node Prop(string name, Sprite thing, float x, float y)
        {
            var to = name switch { "hat" => new Vector2(200, -220), "egg" => new(470, -220), "dove" => new(730, -220), _ => new(-70, -220) };
            var size = name switch { "egg" => 356, "hat" => 318, _ => 308 };
            return Playing(name, x, y, 320, 264, Pic(thing, x, y, size),
                Pic(thing, x, y, size).Moves(to.X, 300, .05f, .35f).Moves(to.X, to.Y, .4f, .35f).Sounds("fx:pop", .7f));
        }
    }

    public Node V9()
    {
        var part = new C10_L06_V9();
        return WithCounter(SentenceScenes.Gaps(part, Place.Theatre,
        [
            ("Oops, the wrong word! What will [happen] to me now?",
                Page(Place.Theatre, Conjurer(-120, Pose.Head, 1.3f).Feels(Feeling.Scared), Pic(Wand, 400, 60, 430))),
            ("She holds my wand and my hat. She's my [assistant].",
                Page(Place.Theatre, Friend("mouse", -200, Pose.Hold, 2, holds: Hat), Pic(Wand, 420, 0, 380))),
            ("Two hundred hands! That's a big [audience].", Page(Place.Theatre, Seats("bear", "pip", "panda", "rabbit", "jun"))),
            ("Coo! A [dove] sits on Bear's head.", Page(Place.Theatre, Friend("bear", 0, Pose.Shoulders, 1.2f, -480), Pic(Dove, 0, 330, 330))),
            ("I sat on my [wand]. Crack!",
                Page(Place.Theatre, Conjurer(-260, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Surprised), Pic(Wand, 420, -200, 430).Turned(-60))),
            ("It will [turn] into something with wings.",
                Page(Place.Theatre, Pic(Scarf, -430, 0, 560), Pic("shape arrow #FF9F4A", 0, 40, 230), Pale(Pic(Dove, 460, 40, 520)))),
            ("Now you see me, and now I [disappear]!",
                Page(Place.Theatre, Friend("fox", -420, Pose.Wave, 1.35f, wears: Hat), Pic("smoke", 400, 20, 620))),
            ("No rose in the hat? Wait, soon it will [appear]!", Page(Place.Theatre, Pic(Hat, 0, -160, 560).Turned(-180), Pic("✨", 0, 260, 380))),
            ("Bear holds it with both paws. It [won't] disappear!", Page(Place.Theatre, Friend("bear", 0, Pose.Carry, 1.5f, -470, holds: "🎂"))),
            ("I can do real magic. I'm a [magician]!",
                Page(Place.Theatre, Conjurer(0, Pose.Bow, 1.4f), Pic(Dove, -520, 260, 280), Pic(Dove, 520, 260, 280))),
        ]), part, Grows.Rocket);
    }
}
