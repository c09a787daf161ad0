/*
 * Gives the lesson its cover, places and hosts, paints three sprites when the assembly loads, and
 * builds the scenes V5 to V8: spelling, a picnic, yes or no, and a feast. The methods work alike:
 * tables of tuples hold the texts and pictures, a part object gets questions and nodes made from
 * them, and Scene and On put it all into a place. The lists in a part belong together by index, so
 * they are made from the same table in the same order. Panels for a later stage are built at once
 * and kept back with Later.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>A farewell party, at which Fox feeds his friends with closed eyes.</summary>
public sealed partial class C3_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ice cream for everyone!", "🍦");

    /// <summary>
    /// Eight entries, matched by position with Hosts. The fifth to the eighth are the places that
    /// V5 to V8 below give to On.
    /// </summary>
    public override Place[] Places => [Place.Party, Place.Park, Place.Garden, Place.Beach, Place.Party, Place.Meadow, Place.Playground, Place.Party];

    public override string[] Hosts => ["fox", "zarir", "fox", "bear", "owl", "panda", "mei", "pip"];

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the sprites exist
    /// when a scene asks for them by name. For that it has to stay static, without parameters or
    /// result, and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Its ice cream is gone.
        static Node Cone() => Group("", 0, 0, 500, 500,
            Scenic.Cut("M -90 60 L 0 -230 L 90 60 Z", 16, "#F3B868", "#D08A3C").Turned(180),
            Scenic.Box(0, 75, 220, 60, 20, "#F8CB85", "#E0A050"));
        Sprite.Paint("empty cone", 512, Cone);
        // The turned cone sits inside a group that isn't turned itself, so the sprite's root stays
        // upright. The cone is made anew, because a node given to one sprite shouldn't be shared
        // with another.
        Sprite.Paint("cone upside down", 512, () => Group("", 0, 0, 500, 500, Cone().Turned(180)));
        Sprite.Paint("pink drop", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, -150, 480, 130, "#FFC3D9", "#F59AB9"),
            Scenic.Oval(0, 0, 340, 320, "#FFD3E4", "#F9A3C3"),
            Scenic.Oval(-70, 70, 80, 60, "#FFF0F6")));
    }

    /// <summary>
    /// The two shown words are spelled for the player, who then builds the four asked ones. The
    /// words have three letters, and the plates and guests in Frame are laid out for that.
    /// </summary>
    public Node V5()
    {
        (string Word, Sprite Picture, string Line)[] shown = [("cat", "🐱", "c, a, t. Cat!"), ("red", "🟥", "r, e, d. Red!")];
        (string Word, Sprite Picture, string Line)[] asked =
        [
            ("fox", "🦊", "Now you! Build the word fox."),
            ("van", "🚐", "Build the word van."),
            ("sun", "☀️", "Build the word sun."),
            ("pig", "🐷", "And the last word: pig!"),
        ];
        var part = new C3_L24_V5 { introCount = shown.Length };
        // "fox" becomes "f,o,x", one answer for each plate from left to right.
        static string Letters(string word) => string.Join(',', word.ToCharArray());
        // Shown questions come first, to agree with introCount; they alone get the extra value.
        part.problems = [.. shown.Select(w =>
        {
            var question = Ask(w.Line, Letters(w.Word));
            question._extraQuestion = "0.6";
            return question;
        }), .. asked.Select(w => Ask(w.Line, Letters(w.Word)))];
        // The picture, and so many letters of its word; what is finished already has come to the party.
        Node Frame(string word, Sprite picture, int letters)
        {
            // An unfinished word stops the walk at itself, so ("van", 1) has just the fox as
            // guest. A finished word lets all through: ("pig", 3) has fox, van, sun and pig. That
            // would also be so for the finished cat and red, so Where empties the list for words
            // that aren't asked. Pig is the last word and the only asked one drawn finished.
            var guests = asked.TakeWhile(w => w.Word != word || letters == word.Length).Where(_ => asked.Any(w => w.Word == word)).Select(w => w.Picture);
            // Picture on the left, plates in the middle, guests on the right. Plates whose index
            // is below letters get a biscuit and a letter. Guests stand in two columns and go down
            // by 190 after each pair, so four of them fit.
            return Group($"{word} {letters}",
                190, 235, 1400, 380,
                [
                    Panel("picture", -440, 0, 350, 350, Color.White, Pic(picture, 0, 0, letters == word.Length ? 320 : 250)),
                    .. word.Select((letter, i) => Group($"place {i + 1}",
                        -110 + i * 245, 0, 235, 235,
                        Pic("plate", 0, 0, 240),
                        i < letters ? Biscuit(160) : null,
                        i < letters ? Text($"{letter}", 120, 0, 8, 215, 215, weight: 800) : null)),
                    .. guests.Select((guest, i) => Pic(guest, 610 + i % 2 * 95, 105 - i / 2 * 190 - i % 2 * 70, 130)),
                ]);
        }
        // Has the colours of the letter cards below, so a letter looks the same on its card and on
        // its plate.
        static Node Biscuit(float size) => Scenic.Oval(0, 0, size, size, "#FBDDA9", "#E5A662");
        // Four frames for each word, from no letters to all three, with the empty one visible
        // first.
        part.introItems = [.. shown.Select(w => Group(w.Word,
            0, 0, World.Width, World.Height,
            Enumerable.Range(0, w.Word.Length + 1).Select(i => i == 0 ? Frame(w.Word, w.Picture, i) : Later(Frame(w.Word, w.Picture, i)))))];
        // Leaves only the first word in view; its later frames are kept back by themselves.
        foreach (var word in part.introItems[1..]) word.Hide();
        part.introPanel = new Node("shown") { With = { part.introItems } }.Fill();
        // Frames 0 to 2 of the four words, then the finished pig: 13 children. A finished fox, van
        // or sun has no frame here; it is seen as a guest in the next word's first one.
        part.quizPanel = Later(new Node("asked")
        {
            With =
            {
                asked.SelectMany(w => Enumerable.Range(0, w.Word.Length).Select(i => Frame(w.Word, w.Picture, i))),
                Frame(asked[^1].Word, asked[^1].Picture, asked[^1].Word.Length),
            },
        }.Fill());
        // Doubles are dropped, so a and n have one card each although two words use them. Sixteen
        // letters remain, sorted.
        char[] letters = [.. shown.Concat(asked).SelectMany(w => w.Word).Distinct().Order()];
        part.letterList = [.. letters.Select(l => new Card { _identifier = $"{l}" })];
        const float size = 165;
        part.letterTransList = [.. letters.Select((l, i) =>
        {
            // Rounded up, so with an odd number the upper row gets one more. Sixteen letters make
            // two rows of eight, from x -426 to 806.
            var row = (letters.Length + 1) / 2;
            var card = CardNode($"{l}", 150, size, 190 + (i % row - (row - 1) / 2f) * 176, i < row ? -65 : -245);
            // The indexer finds children by name, so this needs the card to have a "face" with a
            // "text" in it.
            card["face"]["text"].Get<Label>()!.FontSize = 100;
            // All letters are biscuits.
            var biscuit = card.Get<Shape>()!;
            (biscuit.Color, biscuit.Bottom, biscuit.Radius) = ("#FBDDA9", "#E5A662", 75);
            return card;
        })];
        return On(Place.Party, Scene(part, [part.introPanel, part.quizPanel, .. part.letterTransList, Host()]));
    }

    // A picnic in the meadow.
    public Node V6()
    {
        (string Name, Sprite Picture, string Told, string Asked)[] things =
        [
            ("cloth", "napkin", "We need a napkin for everyone.", "First the napkin."),
            ("cake", "🎂", "Here is a cake with strawberries.", "Now the cake. Where does it go?"),
            ("juice", "🧃", "The juice is cold.", "I'm thirsty! Bring the juice."),
            ("ice cream", "🍨", "And this is the best: ice cream!", "Quick, the ice cream! The sun is hot!"),
            ("guitar", "🎸", "With my guitar we can sing together.", "And now the guitar. Let's sing!"),
        ];
        // The opening line and five told lines come before the quiz, so the first asked line has
        // index 6.
        var part = new C3_L24_V6 { intersectionNo = things.Length + 1 };
        Tell(part, ["Come to our party in the park!", .. things.Select(t => t.Told), .. things.Select(t => t.Asked)]);
        // The track finds the van by its name, so the group must keep it. Its first key is the
        // place where the group already stands, -1400, so nothing jumps when the motion starts.
        // The animator is switched off, so the van doesn't drive by itself.
        var opening = Group("opening",
            0, 0, World.Width, World.Height,
            Group("van", -1400, -90, 620, 620, Pic("🚐", 0, 0, 620)),
            Friend("pip", 560, Pose.Wave),
            new Animator
            {
                Enabled = false,
                Motions = [new() { Name = "arrive", Length = 2.5f, Tracks = [Track.Of("van", Moves.X, (0, -1400), (2.4f, -250))] }],
            });
        // Somebody is glad of each thing.
        Node[] glad =
        [
            Friend("rabbit", 560, Pose.Hold, holds: "napkin"),
            Friend("bear", 560, Pose.Clap).Feels(Feeling.Hungry),
            Friend("pip", 560, Pose.Drink, holds: "🧃"),
            Friend("fox", 560, Pose.Jump).Feels(Feeling.Yummy),
            Friend("mei", 560, Pose.Dance),
        ];
        // Six children for the first six lines: the opening, then one for each thing. glad is read
        // by the same index, so it must have as many figures as things has rows, in the same
        // order.
        part.introPanel = new Node("told")
        {
            With =
            {
                opening,
                things.Select((t, i) => Later(Group(t.Name,
                    0, 0, World.Width, World.Height,
                    Scenic.Oval(20, -325, 620, 70, "#4E9E4A66"),
                    Pic(t.Picture, 20, -90, 470),
                    Friend("panda", -640, Pose.Point),
                    glad[i]))),
            },
        }.Fill();
        // The slots lie from -480 to 480, every second one 90 higher. A radius of 107 makes a
        // circle of the 215 square. The shadow shows what belongs there, and the picture named
        // "right" waits hidden on top of it.
        part.slotItems = [.. things.Select((t, i) => Group($"place of {t.Name}",
            -480 + i * 240, 90 + i % 2 * 90, 215, 215,
            new Shape { Color = Color.White.Fade(.5f), Radius = 107 },
            new InventorySlot { slotIdx = i },
            ShadowOf(t.Picture, 160),
            Later("right", Pic(t.Picture, 0, 0, 210, new Springy()))))];
        // Drawn from back to front: meadow, cloth, stripes, slots, friends, and the things to drag
        // last. Their places come from (i * 3 + 1) % 5, which gives 1, 4, 2, 0, 3, so no two share
        // one and the row isn't in the order of the questions.
        part.quizPanel = Later(new Node("party")
        {
            With =
            {
                // The meadow is seen from above.
                Scenic.Box(0, 0, World.Width, World.Height, 0, "#8FD67A", "#5FB45A"),
                Pic("🌼", -880, 340, 90),
                Pic("🌷", 870, 380, 90),
                Pic("🌼", 790, -300, 90),
                Pic("🌷", -640, -270, 90),
                Panel("cloth", 0, 135, 1330, 420, "#FFF8EE"),
                SideBySide(7, 190).Select(x => Scenic.Box(x, 135, 95, 420, 0, "#F2647A88")),
                SideBySide(2, 190).Select(y => Scenic.Box(0, 135 + y, 1330, 95, 0, "#F2647A88")),
                part.slotItems,
                Friend("panda", -810, Pose.Cheer, .7f, -120),
                Friend("fox", 810, Pose.Cheer, .7f, -120),
                things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -480 + (i * 3 + 1) % 5 * 240, -235, 195)),
            },
        }.Fill());
        // The sign is stored in the part and added to the scene in one step; as the last child it
        // lies above both panels.
        return On(Place.Meadow, Scene(part, new DragDropPart(), part.introPanel, part.quizPanel, part.wrongSign = WrongSign(150)));
    }

    /// <summary>
    /// Three lines explain the rules, then nine sentences are judged. Yes is index 0 and No is
    /// index 1, in the buttons as well as in the right answers.
    /// </summary>
    public Node V7()
    {
        // Mei says how it goes, and Jun does it.
        (string Line, Node Does)[] told =
        [
            ("We are all on the playground. Let's play a game!", Friend("jun", 330, Pose.Throw, 1.15f, holds: "🎲")),
            ("I say something, and you say yes or no.",
                Friend("jun", 330, Pose.Stand, 1.15f).Looks(0, 8, .4f).Looks(0, -6, .8f).Looks(0, 8, 1.2f).Looks(0, 0, 1.6f).Does(Pose.Cheer, 1.7f)),
            ("Look well, and listen well!", Friend("jun", 330, Pose.Eyes, 1.15f).Does(Pose.Listen, 1.2f)),
        ];
        (string Line, Node Picture, bool IsSo, string Truth)[] asked =
        [
            ("Fox can ride a bike.", Bike.Ridden("fox", 0, -50, 380), true, "Fox can ride a bike."),
            ("The bird is under the tree.", AsOne(Pic("🌳", 0, -10, 400), Pic("🐦", 10, 120, 130)), false, "The bird is in the tree."),
            ("This is a yacht.", Pic("🛥️", 0, 0, 380), true, "It's a yacht on the sea."),
            ("A panda can fly.", Friend("panda", 0, Pose.Eat, .72f, -225, holds: "bamboo"), false, "A panda can't fly, but it can eat all day."),
            ("This is the letter X.", Text("X", 330, 0, 10, 600, 560, Color.Orange, weight: 800), true, "X, as in fox."),
            ("The elephant is small.",
                AsOne(Pic("🐘", -50, 30, 370), Pic("🐁", 180, -130, 110)),
                false, "The elephant is big. The mouse is small."),
            ("I can see three coins.", AsOne(SideBySide(3, 165).Select(x => Pic("🪙", x, 0, 150))), true, "One, two, three coins."),
            ("Listen! It's a drum.", Pic("📻", 0, -20, 330), true, "Boom, boom! It's a drum."),
            ("We can lick ice cream.", Pic("🍦", 0, 0, 390), true, "Lick it quickly! The sun is hot."),
        ];
        // rightAnswersList counts from the first asked sentence, while problems also holds the
        // three told lines. So problem 3 belongs to answer 0.
        var part = new C3_L24_V7 { intersectionNo = told.Length, rightAnswersList = [.. asked.Select(a => a.IsSo ? 0 : 1)] };
        part.problems = [.. told.Select(t => Ask(t.Line)), .. asked.Select(a =>
        {
            // Both replies end with the truth and only the beginning depends on the answer. "A
            // panda can fly." is not so, so yes gets "Look again!" and no gets "You are right!".
            var (yes, no) = a.IsSo ? ($"Yes! {a.Truth}", $"Look again! {a.Truth}") : ($"Look again! {a.Truth}", $"You are right! {a.Truth}");
            // The question itself carries the reply to no; the reply to yes goes into the extra
            // fields, with its sound.
            var question = Ask(a.Line, "", no);
            (question._extraQuestion, question._extraAudio) = (yes, Spoken(yes));
            return question;
        })];
        // One figure for each rule, all but the first hidden on the next line.
        part.itemsIntroList = [.. told.Select(t => Group("rule", 0, 0, World.Width, World.Height, t.Does))];
        foreach (var item in part.itemsIntroList[1..]) item.Hide();
        part.introPanel = new Node("told") { With = { part.itemsIntroList } }.Fill();
        // One picture for each sentence, in the order of rightAnswersList.
        part.itemsList = [.. asked.Select((a, i) => Panel("picture", 195, 165, 640, 500, Color.White, new Springy(), a.Picture))];
        foreach (var item in part.itemsList[1..]) item.Hide();
        // Add gives back the new child, so Parent leads back to the button, which is what Calls
        // needs. The white ring named "right" is kept back with Later and isn't touchable, so it
        // never takes a tap from the button under it.
        Node Answer(string word,
            Sprite picture, float x, Color colour, int index) => TextButton(word, word, x, -215, 420, 160, colour, picture: picture)
            .Add(Later(Group("right", 0, 0, 450, 190,
                new Shape
                {
                    Color = Color.Clear,
                    Radius = 95,
                    Border = 14,
                    BorderColor = Color.White,
                    Touchable = false,
                }))).Parent!.Calls(part.ClickYesNoBtn, index);
        // The order has to match the indexes 0 and 1 passed along, or the button list and the
        // answers no longer agree.
        part.btnTransList = [Answer("Yes", "👍", -50, Color.Green, 0), Answer("No", "👎", 440, Color.Red, 1)];
        // Built hidden. Three turns, from .3 to 2.3 seconds, rock the note to and fro.
        Node Note(Sprite picture, float x) => Later(Figure(picture, x, 330, 150).Turns(14, .3f, .4f).Turns(-14, 1, .5f).Turns(10, 1.8f, .5f));
        (part.soundAni_0, part.soundAni_1) = (Note("🎵", -60).Sounds("fx:drumroll", 2), Note("🎶", 450));
        part.quizPanel = Later(new Node("asked") { With = { part.itemsList, part.btnTransList, part.soundAni_0, part.soundAni_1 } }.Fill());
        return On(Place.Playground, Scene(part, part.introPanel, part.quizPanel, Host(Pose.Wave), part.wrongSign = WrongSign(150)));
    }

    // Everybody gets something before they say goodbye. Milk and juice are both good for somebody who is thirsty.
    public Node V8()
    {
        (string Line, string Who, Sprite Food)[] guests =
        [
            ("Woof! Dog wants to lick his bone.", "🐶", "🦴"),
            ("Cat loves everything from the sea.", "🐱", "🐟"),
            ("Rabbit likes it long and orange.", "rabbit", "🥕"),
            ("Jun wants the milk.", "jun", "🥛"),
            ("Monkey can open it: a banana!", "🐵", "🍌"),
            ("The bamboo is for Panda.", "panda", "bamboo"),
            ("Bear wants honey, and never has enough.", "bear", "🍯"),
            ("Mouse sees something with holes. Yum!", "mouse", "🧀"),
            ("Mei is thirsty. She wants to drink something.", "mei", "🧃"),
            ("Fox wants to lick something cold.", "fox", "🍦"),
        ];
        // One question for each guest. The index into guests ties together question, seat, slot,
        // food and eating figure.
        var part = new C3_L24_V8 { problems = [.. guests.Select(g => Ask(g.Line))] };
        // Two rows of five, from x -370 to 770, centred on 200 like the benches. Guest 7, for
        // example, sits at (200, -130).
        static Vector2 Seat(int i) => new(-370 + i % 5 * 285, i < 5 ? 130 : -130);
        // Needed as an array, because each eating figure below names the sitting one it replaces
        // and takes the same seat and size. Index 9, Fox, gets the Yummy face and the others chew,
        // so a guest put in before him would take that face.
        Node[] sitting = [.. guests.Select((g, i) => Friend(g.Who, Seat(i).X, Pose.Sit, .45f, Seat(i).Y))];
        // Centred 115 above the seat to cover the figure. At 250 by 245, with seats 285 and 260
        // apart, no two slots overlap.
        part.slotsList = [.. guests.Select((g, i) => Group($"place of {g.Who}",
            Seat(i).X, Seat(i).Y + 115, 250, 245,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i }))];
        // Whoever gets something eats it.
        part.itemsList = [.. guests.Select((g, i) => Later(Group($"{g.Who} eats",
            0, 0, 0, 0,
            new Instead { of = sitting[i] },
            Friend(g.Who, Seat(i).X, Pose.Hold, .45f, Seat(i).Y, holds: g.Food).Feels(i == 9 ? Feeling.Yummy : Feeling.Chews))))];
        // Since 3 and 10 have no common divisor, i * 3 % 10 gives each of ten places once: 0, 3,
        // 6, 9, 2 and so on. The foods thus lie in one row from -420 to 849, mixed against the
        // order of the questions. With another number of guests the 10 must change too.
        Node[] homes = [.. guests.Select((g, i) => DropQuiz.Lying(g.Food, i, -420 + i * 3 % 10 * 141, -235, 140))];
        // A grandstand with two steps.
        Node[] benches =
        [
            Scenic.Box(200, 15, 1360, 250, 16, "#FFE3BC", "#F2BE85"),
            Scenic.Box(200, 145, 1390, 40, 20, "#E0A878", "#B97F48"),
            Scenic.Box(200, -225, 1410, 230, 16, "#FFD9A8", "#E9AC70"),
            Scenic.Box(200, -115, 1440, 40, 20, "#E0A878", "#B97F48"),
        ];
        // Benches come before the guests, so that these sit in front of them; the homes of the
        // food come after the slots, so a food is drawn over the slot it is dragged to.
        return WithCounter(
            On(Place.Party, Scene(part,
                [
                    new DragDropPart(),
                    .. benches,
                    // They leave together when the cake comes alive.
                    Group("guests", 0, 0, 0, 0, [.. sitting, .. part.itemsList]),
                    .. part.slotsList,
                    Host(),
                    .. homes,
                    part.wrongSign = WrongSign(140),
                ])),
            part,
            Grows.Cake).Ends("pip", "One, two, three, blow! Bye-bye, my friends!");
    }
}
