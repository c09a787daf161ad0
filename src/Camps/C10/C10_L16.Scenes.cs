/*
 * Builds the nine scenes of a lesson about superheroes and a thief of colours, V1 to V9, each
 * returning a finished Node. Paint registers the lesson's own drawings by name when the module
 * loads, and the scenes then fetch them by that name. The constants and the table words hold those
 * names, so one spelling serves as taught word, picture and answer. Super, Zarir and Pale wrap the
 * general helpers for a caped hero, the masked villain and the street without colour. Scenes with
 * questions first make a part, fill it with cards or problems, and then hand it on together with
 * the picture.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>A villain steals all colours. Eight superheroes fail, and Mei says please.</summary>
public sealed class C10_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Superheroes to the rescue", "🦸");

    /// <summary>
    /// One place for each scene by position: entry 3 is Street and V4 plays there, entry 8 is Hills
    /// and V9 plays there. Hosts runs in the same order, so an insertion in one list must be
    /// matched in the other.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.Room,
        Place.SchoolYard,
        Place.Street,
        Place.LivingRoom,
        Place.Playground,
        Place.Sea,
        Place.Park,
        Place.Hills,
    ];

    public override string[] Hosts => ["bear", "jun", "jun", "mei", "bear", "mei", "bear", "mei", "pip"];

    /// <summary>
    /// These spellings are keys as well as words. Villain, Power, Invisible, Steal and Promise are
    /// both the taught word and the name of a painted picture; Hero and Danger have no drawing and
    /// borrow an emoji in words. Cape and Mask name pictures only, and their cards in V9 are called
    /// "cape" and "mask".
    /// </summary>
    const string Hero = "superhero",
    Villain = "villain",
    Power = "superpower",
    Invisible = "invisible",
    Danger = "danger",
    Steal = "steal",
    Promise = "promise",
    Cape = "hero's cape",
        Mask = "black mask", Rainbow = "🌈", Grey = "#8C94A6A0";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this before other code of the module runs, so no scene has to ask for its
    /// drawings first. The attribute demands a static, parameterless, void method that the whole
    /// module can reach.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The path numbers run from 0 to 100, while the pills use the 600 by 600 group with its
        // middle at 0. Later pieces lie in front: collar over cloth, clasps over collar.
        Sprite.Paint(Cape, 512, () => Group("", 0, 0, 600, 600,
            Shape("M20 4 Q50 14 80 4 Q84 50 98 92 Q82 86 70 96 Q58 86 46 96 Q34 86 22 96 Q14 88 2 92 Q16 50 20 4 Z", "#F0525A"),
            Shape("M20 4 Q50 14 80 4 L82 16 Q50 26 18 16 Z", "#CF3441"),
            Pill("clasp", -170, 245, 70, 70, Color.Yellow),
            Pill("clasp", 170, 245, 70, 70, Color.Yellow)));
        // It repeats the outline of the hero's cape without collar and clasps. The path is a copy,
        // so a change to one cape has to be made in the other as well.
        Sprite.Paint("dark cape", 512,
            () => Group("", 0, 0, 600, 600,
                Shape("M20 4 Q50 14 80 4 Q84 50 98 92 Q82 86 70 96 Q58 86 46 96 Q34 86 22 96 Q14 88 2 92 Q16 50 20 4 Z", "#3A4160")));
        // The eyes are white pills laid on the dark shape, not holes, so the mask covers the eyes
        // of whoever wears it.
        Sprite.Paint(Mask, 512, () => Group("", 0, 0, 600, 600, Shape(
            "M2 36 Q26 26 50 38 Q74 26 98 36 Q98 72 70 70 Q58 68 50 58 Q42 68 30 70 Q2 72 2 36 Z", "#2C3352"),
            Pill("eye", -140, -10, 120, 74, Color.White),
            Pill("eye", 140, -10, 120, 74, Color.White)));
        // Three layers from back to front: cape, raccoon, mask. The mask is about four fifths as
        // wide as the raccoon (370 to 460), and the thief in the picture for Steal keeps nearly
        // the same ratio (270 to 340).
        Sprite.Paint(Villain, 512, () => Group("", 0, 0, 600, 600, Pic("dark cape", 10, -130, 420), Pic("🦝", 0, 70, 460), Pic(Mask, 0, 90, 370)));
        Sprite.Paint(Power,
            512,
            () => Group("", 0, 0, 600, 600, Pic(Doing("bear", Pose.PointUp), 50, -90, 560), Pic("🏠", -120, 190, 290), Pic("⚡", 200, 190, 230)));
        // The rows give only a count here; the index i sets each dot on an oval round (0, 160),
        // 150 to each side and 125 up and down. Dot 0 lands at (0, 285) on top and dot 7 at (0,
        // 35) at the bottom, which outlines the missing head between cape and boots.
        Sprite.Paint(Invisible, 512, () => Group("", 0, 0, 600, 600,
        [
            Pic(Cape, 0, 30, 360),
            .. InRows(14, 14, 0, 0).Select((_, i) => Pill("dot",
                MathF.Sin(i * MathF.Tau / 14) * 150,
                160 + MathF.Cos(i * MathF.Tau / 14) * 125,
                24, 24, "#9AA7BF")),
            Pic("🥾", -90, -235, 130),
            Pic("🥾", 90, -235, 130),
        ]));
        Sprite.Paint(Steal,
            512,
            () => Group("", 0, 0, 600, 600,
                Pic("sack", 160, -60, 380),
                Pic(Rainbow, 160, 150, 220),
                Pic("🦝", -120, 60, 340),
                Pic(Mask, -120, 75, 270),
                Pic("👣", -120, -220, 170)));
        // The fingers come last and tilt by 24 degrees in opposite ways, so the second crosses
        // over the first and they look hooked.
        Sprite.Paint(Promise, 512, () => Group("", 0, 0, 600, 600,
            Flat("arm", -250, -40, 250, 130, "#57A6FF", 40),
            Flat("arm", 250, -40, 250, 130, "#FF7A9E", 40),
            Pill("hand", -105, -40, 200, 190, "#FFD29A"),
            Pill("hand", 105, -40, 200, 190, "#F2B67C"),
            Flat("finger", -20, 80, 190, 62, "#FFD29A", 31).Tilted(-24),
            Flat("finger", 20, 80, 190, 62, "#F2B67C", 31).Tilted(24),
            Pic("💛", 0, 215, 130)));
        // Eight small pictures of what heroes can do.
        Sprite.Paint("sees through", 512,
            () => Group("", 0, 0, 600, 600, Pic("🧱", 0, 0, 590), Pill("hole", 0, 0, 330, 230, "#BFE5FA"), Pic("👁️", 0, 0, 270)));
        // The bar reaches from 165 to 295, just inside the group's upper edge at 300, and the
        // footprints are turned by 180 degrees to hang from it. V8 asks for this picture by its
        // literal name.
        Sprite.Paint("on the ceiling", 512,
            () => Group("", 0, 0, 600, 600,
                Flat("ceiling", 0, 230, 590, 130, "#C98E5C", 20),
                Pic("👣", -120, 60, 230).Tilted(180),
                Pic("👣", 130, 60, 230).Tilted(180)));
    }

    /// <summary>
    /// The form is not touchable, so a drawn outline does not take a tap meant for the thing it
    /// decorates.
    /// </summary>
    static Node Shape(string path, Color color) => new Node("shape") { With = { new Form(path, color) { Touchable = false } } }.Fill();

    /// <summary>A friend in a cape, which hangs behind.</summary>
    static Node Super(string who, float x, Pose pose = Pose.Cheer, float size = 1.15f, float y = Ground)
    {
        // The friend is made first because the cape is measured from its height: at a height of
        // 500 the cape is 310 wide and hangs 135 above y. In the group the cape still comes first,
        // which puts it behind. The group sits at 0, 0, so x and y stay those of the page.
        var hero = Friend(who, x, pose, size, y);
        return Group($"super {who}", 0, 0, 0, 0, Pic(Cape, x, y + hero.Height * .27f, hero.Height * .62f), hero);
    }

    /// <summary>
    /// The mask picture has no place or size of its own; OnFace is given the numbers that fit it to
    /// the face. Pages that show him without it call Friend("zarir") directly.
    /// </summary>
    static Node Zarir(float x,
        Pose pose = Pose.Stand, float size = 1.2f,
        float y = Ground) => Friend("zarir", x, pose, size, y).OnFace(Pic(Mask, 0, 0, 0), .04f, .95f);

    /// <summary>A street without colours. What still has some stands before it.</summary>
    static Node Pale(Node[] grey, params IEnumerable<Node> bright) => Page(Place.Street,
    [
        .. grey,
        Flat("grey", 0, 0, World.Width, World.Height, Grey, 0),
        .. bright,
    ]);

    /// <summary>
    /// The first list given to Pale lies under the grey sheet and the rest in front of it, so the
    /// pizza is grey and Super Bear is not. The sheet leaves at 1.6 seconds, just as the rainbow
    /// comes, and the last page has none. Timed moves are chained by start and length: the rabbit
    /// runs from .2 for .9, then from 1.6, then from 2.8, so no run begins before the last has
    /// ended.
    /// </summary>
    public Node V1() => By(new C10_L16_V1(), () => Story(
        ("I'm Super Bear, and our town is in danger!",
            Pale([], Super("bear", -60, Pose.Shout, 1.3f), Pic("🚨", 560, 120, 300).Turns(12, .2f, .3f).Turns(-12, .5f, .3f).Turns(0, .8f, .3f))),
        ("A villain is stealing all our colours!",
            Pale([], Pic("sack", 230, -120, 430), Pic(Rainbow, 230, 150, 330), Zarir(-140, Pose.Pull, 1.25f).AtIt())),
        ("Even the tomatoes are grey. Grey pizza! Yuck!",
            Pale([Pic("🍕", 260, 0, 560), Pic("🍅", 700, -200, 230)], Friend("fox", -420, Pose.Head, 1.25f).Feels(Feeling.Yucky))),
        ("Super Mouse can see through walls. But the villain is on the roof!",
            Pale([Pic("🏠", 330, -60, 660)], Zarir(330, Pose.Dance, .62f, 200), Super("mouse", -360, Pose.Eyes, 1.7f))),
        ("Super Rabbit is fast. She ran past him. Twice.",
            Pale([],
                Zarir(120, Pose.Shoulders, 1.2f),
                Friend("rabbit", -1150, Pose.Run, 1.2f).Moves(1200, Ground, .2f, .9f).Moves(-1150, Ground, 1.6f, .9f).Moves(-480, Ground, 2.8f, .6f),
                Pic("💨", -200, -230, 260).Comes(.8f))),
        ("Super Fox is invisible. So nobody saw him fall into the pond.",
            Pale([],
                Pic("pond", 60, -190, 760),
                Pic("🥾", -20, -40, 170).Tilted(170),
                Pic("🥾", 150, -40, 170).Tilted(190),
                Pic("💦", 60, 150, 330).Comes(.5f))),
        ("And I'm strong! But I lifted the wrong house.",
            Pale([],
                Super("bear", -60, Pose.PointUp, 1.2f),
                Pic("🏠", -60, 330, 330),
                Pic("🛁", 440, -230, 420),
                Friend("grandpa", 440, Pose.Wave, .8f, -250).InAHole())),
        ("Eight superheroes, and nobody can stop him!",
            Pale([],
                Super("mouse", -750, Pose.Shoulders, 1),
                Super("rabbit", -480, Pose.Shoulders, .9f),
                Super("fox", -210, Pose.Shoulders, .85f),
                Super("bear", 60, Pose.Shoulders, .85f),
                Super("owl", 330, Pose.Shoulders, .85f),
                Super("pip", 570, Pose.Shoulders, .9f),
                Super("panda", 760, Pose.Sleep, .6f),
                Friend("snail", -600, size: .6f, y: -390))),
        ("Then Mei goes to him. She has no cape and no superpower.",
            Pale([], Friend("mei", -700, Pose.Stand, 1.25f).Walks(-200, .4f), Zarir(420, Pose.Stand, 1.2f), Pic("sack", 740, -200, 300))),
        ("She says: \"May we have our colours back, please?\"",
            Pale([],
                Friend("mei", -260, Pose.Hold, 1.3f, holds: "🌼"),
                Zarir(360, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Pic("sack", 720, -200, 300))),
        ("The villain is surprised. \"Nobody ever said please to me!\"",
            Page(Place.Street,
                Flat("grey", 0, 0, World.Width, World.Height, Grey, 0).Leaves(1.6f),
                Pic(Rainbow, 120, 240, 900).Comes(1.6f),
                Pic("sack", 620, -200, 330),
                Friend("mei", -420, Pose.Cheer, 1.15f),
                Zarir(240, Pose.Cry, 1.15f))),
        ("He only wanted to paint his grey house. So now we're all painting!",
            Page(Place.Street,
                Pic("🏠", 60, -20, 760),
                Pill("yellow", -90, -150, 190, 130, "#FFC93CD0").Comes(.6f),
                Pill("pink", 60, -30, 170, 120, "#FF7FB5D0").Comes(1.4f),
                Pill("green", 230, -240, 190, 120, "#57C568D0").Comes(2.2f),
                Friend("pip", 330, Pose.Climb, .85f),
                Friend("zarir", -420, Pose.Hold, 1.15f, holds: "🖌️"),
                Friend("mei", 700, Pose.Hold, 1.1f, holds: "🪣"),
                Super("bear", -760, Pose.Cheer, .95f)))));

    /// <summary>
    /// The name is what an answer is compared by, and the picture is what the card shows. V4 lays
    /// these seven as they are, and V9 adds three of its own.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] words =
        [(Hero, "🦸"), (Villain, Villain), (Power, Power), (Invisible, Invisible), (Danger, "🚨"), (Steal, Steal), (Promise, Promise)];

    /// <summary>
    /// First throws when the word is not in the table, so a word used in V2 needs its entry in
    /// words.
    /// </summary>
    static Sprite Seen(string word) => words.First(w => w.Name == word).Picture;

    /// <summary>
    /// The first sentence of each card uses the word and the second hints at it without saying it.
    /// A new card has to keep to that, or the riddle gives itself away.
    /// </summary>
    public Node V2() => TellAndAsk(
    [
        new(Hero, Seen(Hero), "A superhero comes when you shout for help.", "I wear a cape, and I land on one knee."),
        new(Villain, Seen(Villain), "The villain has a secret plan and a loud laugh.", "Who laughs and says: The colours are mine?"),
        new(Power, Seen(Power), "My superpower is jumping over houses.", "Flying is one. Being strong is one, too."),
        new(Invisible, Seen(Invisible), "When I'm invisible, only my boots can be seen.", "You look at me, and you see the wall behind me."),
        new(Danger, Seen(Danger), "Danger! The bridge is shaking!", "The red light goes round and round. What is there?"),
        new(Steal, Seen(Steal), "People who steal take things that aren't theirs.", "He didn't ask, and he didn't pay. What did he do?"),
        new(Promise, Seen(Promise), "I promise that I'll give it back.", "You hook your little fingers and mean it."),
    ], Telling.Book);

    /// <summary>
    /// Each line names speaker and pose, then the words, then what else changes. These are plain
    /// strings, so the compiler finds no misspelt direction. Things stay until told otherwise: the
    /// moon that shows the long wait is sent off again by "goes" in the next line.
    /// </summary>
    public Node V3() => Dialogue(
        ("jun jumps", "I'm Captain Jun! What's your superpower, Snail?", "🧱 at 120 -170 size 1.5"),
        ("snail proud", "I can see through walls."),
        ("jun surprised", "Really? What's behind this one?"),
        ("snail effort at 120 up 260", "Wait … wait …", "🌙 at -420 330, jun sitontheground"),
        ("snail happy", "A garden and a sleeping cat!", "🌙 goes, jun wakeup"),
        ("jun laughs", "You didn't look through it. You looked over it!"),
        ("snail content", "It's a slow superpower.", "jun shoulders"));

    public Node V4()
    {
        // The same part lays the cards and is given to Scene, so it needs a variable. Each
        // question names its answer by a constant from words, and the seven questions use each
        // word once.
        var part = new CardQuizPart();
        return On(Place.Street, Scene(part,
        [
            .. part.Lays(Staging.Lanterns, words,
                ("Help! Who comes flying?", Hero, "Don't worry, I'll help you!"),
                ("He has a mask and somebody else's rainbow.", Villain, "But he's nice to his cat."),
                ("The cape is walking alone! What is Fox?", Invisible, "Bonk! And he can't see the lamp."),
                ("The siren goes wee-oo, wee-oo!", Danger, "If there's danger, stay behind me!"),
                ("Bear holds a house with one hand. What has he got?", Power, "The people inside say hello."),
                ("Tiptoe, tiptoe, and the sack is full.", Steal, "Don't steal our yellow! The sun needs it."),
                ("Little finger in little finger.", Promise, "A promise is stronger than a rope.")),
            Host(),
        ]));
    }

    public Node V5()
    {
        // The clips are made from this same array, so text and voice match line by line.
        // C10_L16_V5 plays them before the first question, half a second apart.
        string[] openings = ["My phone never stops! Everybody needs us.", "I always say: Don't worry, I'll help you!"];
        var part = new C10_L16_V5 { openings = openings, openingClips = Spoken(openings, "bear") };
        return SentenceScenes.Told(part, Place.LivingRoom,
            ("My cat can't come down!", "My cat is in [danger]!",
                "I'll bring a ladder and some fish.",
                Page(Place.Street, Pic("🏠", 60, -120, 860), Pic("🐈", 60, 330, 280))),
            ("My socks are gone!", "Did somebody [steal] my socks?", "Look on your feet, Grandpa!",
                Page(Place.Garden,
                    Flat("line", 160, 150, 1200, 12, Color.White, 6),
                    Friend("grandpa", -560, Pose.Head, 1.05f).Feels(Feeling.Surprised),
                    Pic("📍", -60, 160, 110),
                    Pic("📍", 420, 160, 110))),
            ("A sandwich is flying!",
                "An [invisible] fox is eating it.",
                "Leave a bite for the baker!",
                Page(Place.Shop, Pic("🥪", 60, 80, 560), Pic("💨", -380, 40, 280), Pic("🥾", -30, -330, 190), Pic("🥾", 170, -330, 190))),
            ("The bus waits for me every day!", "Being slow is my [superpower].",
                "And the driver can read the newspaper.",
                Page(Place.Street, Pic("🚌", 360, -60, 780), Friend("snail", -560, size: 1.3f))),
            ("Somebody is cleaning our bus!", "Once he was a [villain]. Now he's a friend.", "He even cleans the wheels.",
                Page(Place.Street,
                    Pic("🚌", 260, -40, 820),
                    Friend("zarir", -420, Pose.Wash, 1.3f),
                    Pic("🫧", -60, 60, 300),
                    Pic("🪣", -700, -260, 260))),
            ("I'll never take a colour again.", "That's a [promise]!", "I'll write it on my paw.", Page(Place.Park, Pic(Promise, 0, 0, 960))));
    }

    /// <summary>
    /// Who is the key throughout: card identifier, voice, name of the node and answer in problems.
    /// Each hero is right once and has a refusal for the other four questions.
    /// </summary>
    public Node V6()
    {
        (string Who, string Yes, string No)[] heroes =
        [
            ("bear", "Easy! I'll lift it with one hand.", "Sorry, I'm only strong."),
            ("rabbit", "I'm already there!", "Sorry, I'm too fast for that."),
            ("fox", "Nobody will see me.", "You can't see me, and I can't do it."),
            ("owl", "Silence! I can hear it.", "I can hear you, but I can't do that."),
            ("pip", "Up, up and away!", "My wings can't help there."),
        ];
        // Cards and nodes both follow the order of heroes, so card i belongs to node i. Zip stops
        // at the shorter list: a sixth hero would get a card but no node unless the 5 in
        // SideBySide grows too. The steps of 268 leave 6 between nodes 262 wide.
        var part = new C10_L16_V6
        {
            cards = [.. heroes.Select(h => new Card
            {
                _identifier = h.Who,
                _rightdescription = h.Yes,
                _rightaudio = Spoken(h.Yes, h.Who),
                _wrongdescription = h.No,
                _wrongaudio = Spoken(h.No, h.Who),
            })],
            cardTransList = [.. heroes.Zip(SideBySide(5, 268), (h, x) => Group(h.Who, 235 + x, -80, 262, 520,
                new Shape { Color = Color.Clear },
                RightMark(270, 520),
                Super(h.Who, 0, Pose.Stand, .88f, -255),
                WrongSign(200)))],
            problems =
            [
                Ask("A bus is standing on Grandpa's hat.", "bear"),
                Ask("The pizza will be cold in ten seconds!", "rabbit"),
                Ask("A kite is stuck in the clouds.", "pip"),
                Ask("A kitten is crying somewhere under the leaves.", "owl"),
                Ask("It's a surprise party. Who can hide in an empty room?", "fox"),
            ],
        };
        // Picture i belongs to problem i, bus and hat first, cake and balloon last. Only the order
        // links them, so both lists must be changed together.
        Node[] trouble =
        [
            AskedCards.AtOnce(Pic("🚌", 0, 10, 300), Pic("🎩", 0, -110, 110)),
            AskedCards.AtOnce(Pic("🍕", -60, 0, 220), Pic("⏰", 100, 40, 140)),
            AskedCards.AtOnce(Pic("☁️", 0, 40, 300), Pic("🪁", 20, -20, 180)),
            AskedCards.AtOnce(Pic("🍂", 0, -40, 280), Pic("🐱", 0, 70, 140)),
            AskedCards.AtOnce(Pic("🎂", -60, 0, 190), Pic("🎈", 100, 40, 170)),
        ];
        return On(Place.Playground, Scene(part,
        [
            Friend("mei", -735, Pose.Shout, .92f),
            Panel("trouble", 290, 345, 460, 320, Color.White, AskedCards.Seen(trouble)),
            .. part.cardTransList,
        ]));
    }

    /// <summary>
    /// The twelve letters fill the 3 by 4 board, each once. That is enough because none of the four
    /// words repeats a letter; a word such as "sees" could not be tapped from it.
    /// </summary>
    public Node V7() => TapOnBoard(new C10_L16_V7(), Rainbow, 3, 4,
        ["h", "e", "r", "o", "c", "a", "p", "m", "s", "k", "t", "l"],
        (["c", "a", "p", "e"], Cape, "Cape! Red is back."),
        (["m", "a", "s", "k"], Mask, "Mask! Take it off, Zarir. Blue is back."),
        (["h", "e", "r", "o"], "🦸", "Hero! That's you. Green is back."),
        (["s", "t", "e", "a", "l"], Steal, "Steal! Never again. Yellow is back, too."));

    public Node V8()
    {
        (string Who, string Can, string AtHome, string Asked, string Power, Sprite Picture)[] heroes =
        [
            ("bear", "I can lift a house.", "He cleans under the sofa, and under the house.", "Number one holds up the bridge.", "strong", "💪"),
            ("rabbit", "I can run faster than the wind.",
                "She's back with the bread before you say \"bread\".", "Number two was here a moment ago.", "fast", "💨"),
            ("fox", "I can be invisible.", "Nobody finds him at bath time.", "Where's number three? I can't see him!", "invisible", Invisible),
            ("mouse",
                "I can see through walls and doors.", "She knows what's in every present.", "Number four, what's your superpower?", "sees",
                "sees through"),
            ("owl", "I can hear a butterfly.", "She hears the fridge door at night.", "Ssh! Number five knows our secret now.", "hears", "👂"),
            ("snail", "I can walk on the ceiling.", "She dusts the lamps.", "Number six has breakfast upside down.", "ceiling", "on the ceiling"),
            ("pip", "I can fly without a plane.", "She picks the top apples.", "Number seven waves from a cloud.", "flies", "🪽"),
            ("panda", "I can sleep through a storm.", "His alarm clock gave up.", "The drums play, and number eight doesn't move.", "sleeps", "💤"),
        ];
        // Both lists hold indexes into heroes, 0 to 7, each once. The questions start with index
        // 3, the mouse, whose text says "Number four", so moving a hero in the table also means
        // changing the number in the text. The cards lie in the second order, beginning with pip.
        int[] order = [3, 0, 6, 2, 5, 1, 4, 7], laid = [6, 1, 4, 7, 0, 5, 2, 3];
        // There are 27 problems: a greeting, eight lines in the heroes' own voices, a bridge,
        // eight scenes at home, eight questions and a farewell. Cards and their nodes are both
        // built from laid, which keeps them in step.
        var part = new C10_L16_V8
        {
            problems =
            [
                Ask("Here are eight superheroes. What can they do?"),
                .. heroes.Select(h => h.Who.Asks(h.Can, "")),
                Ask("Once more! Look how they use it at home."),
                .. heroes.Select(h => Ask(h.AtHome)),
                .. order.Select(i => Ask(heroes[i].Asked, heroes[i].Power)),
                Ask("Eight heroes, eight superpowers! What's yours?"),
            ],
            cards = [.. laid.Select(i => new Card { _identifier = heroes[i].Power, _sprite = heroes[i].Picture })],
            cardTransList = [.. laid.Zip(SideBySide(8, 180), (i, x) => CardNode(heroes[i].Power, 164, 164, 215 + x, -270))],
        };
        // The columns are 182 apart round 215, so hero 1 stands at -422 and hero 8 at 852. The
        // snail gets no cape, and the mouse is drawn larger than the others in capes.
        return On(Place.Park, Scene(part,
        [
            .. heroes.Select((h, i) => Group($"hero {i + 1}", 215 + (i - 3.5f) * 182, 60, 170, 400,
                Group("InputField", 0, 0, 170, 400,
                    Later("img", Pill("", 0, -20, 200, 440, "#FFE27AC0", new PopUp())),
                    Later("answer", Pill("", 0, 330, 140, 140, Color.White, new PopUp(), Pic(h.Picture, 0, 0, 106)))),
                h.Who == "snail" ? Friend("snail", 0, size: .75f, y: -170) : Super(h.Who,
                    0, h.Who == "panda" ? Pose.Think : Pose.Stand, h.Who == "mouse" ? .8f : .62f, -170),
                Pill("number", 0, 225, 66, 66, Color.Orange, Text($"{i + 1}", 46, 0, 0, 60, color: Color.White, weight: 800)))),
            Host(),
            .. part.cardTransList,
        ]));
    }

    public Node V9()
    {
        // WithCounter is given the same part as Scene, so the count belongs to these cards. The
        // ten questions use each of the ten cards once, and the three added ones are answered by
        // their card names, not by the picture constants.
        var part = new CardQuizPart();
        return WithCounter(On(Place.Hills, Scene(part,
        [
            .. part.Lays(Staging.Balloons, [.. words, ("cape", Cape), ("mask", Mask), ("rainbow", Rainbow)],
                ("It's round his eyes, and nobody knows him.", "mask", "Take it off, Zarir!"),
                ("All the colours together, after the rain!", "rainbow", "Now it's home again."),
                ("The ice is thin! What's that?", Danger, "Come back slowly!"),
                ("I take your bike and don't ask. What do I do?", Steal, "And now I'm bringing it back. Sorry!"),
                ("He can be bad today and good tomorrow.", Villain, "Somebody only had to ask him."),
                ("Don't worry, I'll help you! Who says that?", Hero, "And she's got time for tea, too."),
                ("I say it, and then I must do it.", Promise, "Little finger, big word."),
                ("It's red, and the wind loves it.", "cape", "Flap, flap!"),
                ("My chair is empty, but I'm sitting on it! What am I?", Invisible, "Boo!"),
                ("Mei's is the best one of all: she says please.", Power, "And you've got it, too.")),
            Host(),
        ])), part, Grows.Tree);
    }
}
