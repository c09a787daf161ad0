/*
 * Builds three more exercises with the conjurer's things: bringing what something turns into,
 * tapping the parts of a trick in order, and a gap-fill quiz on tour. Each method writes its
 * content as data and makes one Node tree from it, with an exercise object behind it. V7 and V8
 * draw their cards, questions and pages from a single list of tricks, which is what keeps these in
 * step. An Instead needs the very node that is on show, so nodes to be swapped are held in
 * variables or in the list itself.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// The magician is at lunch, so the child does the magic. In the end he's where nobody looks for him.
public sealed partial class C10_L06
{
    /// <summary>
    /// Name is the thing on the plinth, Into the word to bring and Card its picture. Before and
    /// After are placed around the middle of the goal, but Then, which shows what becomes of Mouse,
    /// is placed on the stage. Others must name the Into of different tricks, because the cards on
    /// offer are made from Into alone: "chick" and "cake" come from the egg and the stone.
    /// </summary>
    public Node V7()
    {
        // Each is done elsewhere, and each does something to Mouse.
        (string Name, Backdrop Where, float Mouse, Node Before, Node After, Node Then, string Into, Sprite Card, string Others, string Says)[] tricks =
        [
            ("scarf", new(Place.Circus), -640, Pic(Scarf, 0, 0, 560), Pic(Dove, 0, 0, 400).Moves(-700, 200, .2f, .8f), Friend("mouse", -640, Pose.Eyes, 1.6f, Feet), "dove", Dove, "chick, cake", "Oh! She's sitting on my head."),
            ("egg", new(Place.Farm), 700, Pic("🥚", 0, -82, 500), Friend("🐥", 0, Pose.Cheer, 2.1f, -240).Floating(), Friend("mouse", 660, Pose.Fall, 1.2f, Feet), "chick", "🐥", "dove, prince", "Help! It's bigger than me!"),
            ("pumpkin", new(Place.Castle, Mood.Night), -640, Pic("🎃", 0, 0, 520), Pic("pumpkin-coach", 80, 50, 800), Friend("mouse", -640, Pose.Bow, 1.6f, Feet, wears: "👑"), "coach", "pumpkin-coach", "cake, popcorn", "Princess Mouse is going to the ball!"),
            ("frog", new(Place.River), 700, Friend("🐸", 0, Pose.Stand, .95f, -240).Floating(), Friend("🤴", 0, Pose.Beg, .8f, -240), Friend("mouse", 700, Pose.Refuse, 1.6f, Feet).Feels(Feeling.Shy), "prince", "🤴", "coach, dove", "No, thank you! No kisses today."),
            ("stone", new(Place.Mountains, Mood.Evening), -640, Pic("🪨", 0, 0, 560), Pic("🎂", 0, 60, 680), Friend("mouse", -600, Pose.Eat, 1.7f, Feet, "🍰").Feels(Feeling.Yummy), "cake", "🎂", "popcorn, chick", "Mmm! It isn't hard at all."),
            ("box", new(Place.Theatre, Mood.Evening), 700, Pic("📦", 0, 0, 560), Friend("fox", 0, Pose.Eat, 1.15f, -240, "🍿"), Friend("mouse", 700, Pose.Shout, 1.6f, Feet).Feels(Feeling.Angry), "popcorn", "🍿", "cake, prince", "Fox! So that's your lunch!"),
        ];
        // Takes the two opening pictures with their speakers, then one set of six cards for the
        // whole exercise, and then a page for each trick.
        return LookFirst.ThenBring(new introDrag6Answerpart(), Place.Theatre,
            [
                ("mouse", "The magician is at lunch, so you do the magic!",
                    Stage(1.3f, Friend("mouse", -300, Pose.Shrug, 2, Feet), Near("plinth", 400, -250, 420), Pic(Hat, 400, 30, 420))),
                ("mouse happy", "Listen to my magic words, and bring the right thing!", Stage(1.6f, Friend("mouse", -100, Pose.Hold, 2.1f, Feet, Wand))),
            ],
            [.. tricks.Select(t => (t.Into, (Sprite?)t.Card))],
            [
                .. tricks.Select((t, i) =>
                {
                    // Held in a variable because the answer swaps this very mouse for the one in
                    // Then. She cheers where i % 3 is 1, in the second and fifth tricks, and
                    // points in the others.
                    var mouse = Friend("mouse", t.Mouse, i % 3 == 1 ? Pose.Cheer : Pose.Point, 1.6f, Feet);
                    // The goal lies at 60, 85, so the group around Then sits at -60, -85 to cancel
                    // that: a mouse written at -640 stays at -640 on the stage. After isn't
                    // shifted back, so the dove's move to -700 ends at 60 - 700 = -640, right
                    // above Mouse. After also follows Then in the list, so the dove is drawn over
                    // her. The zoom runs 1.1, 1.3, 1.5 and starts again, and popcorn gets no "a"
                    // because it can't be counted.
                    return new Lacking(
                    [
                        Landscape(t.Where, 1.1f + i % 3 * .2f, 0, 40), Spotlight(60, 900),
                        Near("plinth", 60, -262, 560), mouse,
                    ])
                    {
                        Row = -270,
                        Asks = ("mouse", $"The {t.Name} will turn into {(t.Into == "popcorn" ? "" : "a ")}{t.Into}!"),
                        Others = t.Others.Split(", "),
                        Answers = [new(t.Into, LookFirst.Goal(t.Name, 60, 85, 560, 540, t.Before,
                            Group("", 0, 0, 560, 540, new Instead { of = t.Before }, new Instead { of = mouse }, Group("", -60, -85, 0, 0, t.Then), t.After, Pic("✨", -330, 260, 230), Pic("✨", 360, 260, 230))), ("mouse happy", t.Says))],
                    };
                }),
            ]);
    }

    // What is tapped does its part of the trick, one after the other.
    public Node V8()
    {
        // Something with pieces in does reacts when it is tapped; something without them lies
        // there only to mislead. The difference counts again below, where cardTransList takes just
        // the things that have a child "right".
        static Node Thing(string name, float x, params IEnumerable<IPiece?> does)
        {
            Node Lies() => Pic(Look(name), x, -190, name == "egg" ? 370 : 340).Floating();
            return does.Any() ? Spot(name, x, -190, 340, 360, Lies(), does) : Spot(name, x, -190, 340, 360, Lies());
        }
        // A name without an arm of its own shows the key, so a new thing must be added here.
        static Sprite Look(string name) => name switch { "wand" => Wand, "hat" => Hat, "dove" => Dove, "scarf" => Scarf, "coin" => "🪙", "cards" => "🃏", "egg" => "🥚", _ => "🗝️" };
        // The defaults are the height and size of a resting thing, so a reaction starts where the
        // thing lay. Only the egg rests larger, at 370.
        static Node Seen(string name, float x, float y = -190, float size = 340) => Pic(Look(name), x, y, size).Floating();
        // Four places, 335 apart, for pictures about 340 wide, to the right of the figure at -690.
        // Their middle, (-250 + 755) / 2, is about 252, the x of the table in every view, so table
        // and places must move together.
        const float a = -250, b = 85, c = 420, d = 755;

        // gift lies in the fourth trick until the key swaps it for the open box. egg is what the
        // tapped egg shows in the last trick, and the dove, whose turn comes after it, swaps it
        // out. In the list, Cards is the order of tapping and Things is what lies on the table:
        // the scarf lies at d and the dove at b, yet the scarf comes first. Each word in Cards
        // needs a Thing of that name with a reaction.
        Node gift = Pic("📦", d - 20, -190, 340), egg = Seen("egg", b).Wobbles(14, .1f).Wobbles(14, .6f);
        (string Line, string[] Cards, Node[] Things)[] tricks =
        [
            ("I wave my wand.", ["wand"],
                [Thing("coin", a),
                    Thing("wand", b, Seen("wand", b).Moves(b, 190, .1f, .4f).Wobbles(24, .5f).Wobbles(24, 1.1f), Pic("✨", b - 260, 330, 260).Comes(.6f),
                        Pic("✨", b + 260, 300, 260).Comes(.9f)),
                    Thing("hat", c), Thing("key", d)]),
            ("First comes the scarf, and then the dove.", ["scarf", "dove"],
                [Thing("egg", a), Thing("dove", b, Seen("dove", b).Moves(c + 40, 330, .1f, .9f)), Thing("cards", c), Thing("scarf", d, Seen("scarf", d).Moves(b, 230, .1f, .7f).Wobbles(9, .8f))]),
            ("The coin goes into the hat, and five come out!", ["coin", "hat"],
                [
                    Thing("hat", a, Upturned(a, -180, 360), AsOne(SideBySide(5, 190).Select((x, i) => Pic("🪙", a, -60, 180).Moves(b + 200 + x, 130 + i % 2 * 150, .2f + i * .12f, .5f)))),
                    Thing("wand", b), Thing("coin", c, Seen("coin", c).Moves(a, 140, .1f, .5f).Turns(360, .1f, .5f).Moves(a, -130, .6f, .2f).Leaves(.8f)), Thing("key", d)]),
            ("The key opens the box, and the egg jumps in!", ["key", "egg"],
                [gift, Thing("hat", b), Thing("egg", c, Seen("egg", c).Moves(d - 30, 300, .1f, .4f).Moves(d - 30, -20, .5f, .3f)), Thing("key", a, Seen("key", a).Moves(d, -190, .1f, .5f).Leaves(.7f), new Instead { of = gift }, Pic("open-box", d - 30, -190, 330).Floating())]),
            ("Cards up, hat off, and the egg opens!", ["cards", "hat", "egg"],
                [Thing("egg", a, Pic("🐣", a, -170, 400).Floating().Sounds("fx:pop", .1f)), Thing("coin", b),
                    Thing("cards", c, AsOne(SideBySide(4, 230).Select((x, i) => Seen("cards", c, size: 260).Moves(c - 60 + x, 230 + i % 2 * 110, .1f + i * .1f, .5f).Turns(x / 12, .1f, .5f)))),
                    Thing("hat", d, Seen("hat", d).Moves(d, 60, .1f, .5f).Wobbles(12, .6f))]),
            ("My wand opens the egg, and the dove puts it on!", ["wand", "egg", "dove"],
                [Thing("dove", a, new Instead { of = egg }, AsOne(SideBySide(3, 330).Select((x, i) => Pic("✨", b + x, i % 2 * 240, 280).Comes(.2f + i * .15f))),
                        // What is left of the egg is her hat.
                        Group("dove", b, -190, 0, 0, Seen("dove", 0, 0, 520), Cut("M -105 0 L -70 34 L -35 0 L 0 34 L 35 0 L 70 34 L 105 0 C 105 -150 -105 -150 -105 0 Z", 14, "#F7B06A", "#DE8A45").At(-40, 150)).Moves(b, 60, .1f, .8f)),
                    Thing("egg", b, egg), Thing("coin", c),
                    Thing("wand", d, Seen("wand", d).Moves(b + 200, 30, .1f, .5f))]),
        ];
        // Every card to tap becomes a question of its own, and each question speaks the whole line
        // of its trick: 1 + 2 + 2 + 2 + 3 + 3 = 13 questions. Here i counts within one trick, so
        // "1" goes to its last question only, which for scarf and dove is the dove's.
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
        // Leaves out the misleading things and the plain gift, which have no child "right". 13
        // things remain, as many as there are questions, but in the order of Things and not in
        // that of the questions.
        part.cardTransList = [.. tricks.SelectMany(t => t.Things).Where(thing => thing.Child("right") is not null)];
        // Made from cardTransList, and so after it, to keep card n and thing n together. The
        // identifier is the thing's name, the same word that a question has as its _answer.
        part.cards = [.. part.cardTransList.Select(thing => new Card { _identifier = thing.Name })];
        // The notes named "right" belong to the scene itself and have nothing to do with the
        // things' children of that name. C10_L06_V8 looks the name up in each frame and shows the
        // notes only while its audio plays; under another name they would be passed over without
        // an error.
        return On(Place.Circus, Scene(part,
        [
            new Node("tricks")
            {
                // Rooms gives the view for each question: 0, 1, 1, 2, 2, 3, 3, 4, 4, 4, 5, 5, 5.
                // It must keep the order of problems above. Zip stops at the shorter list, so a
                // seventh trick without a seventh place would have questions but no view.
                With =
                {
                    new AsksInRooms { Rooms = [.. tricks.SelectMany((t, i) => t.Cards.Select(_ => i))] },
                    // The show goes round the town, and comes home in the evening.
                    tricks.Zip(new Backdrop[] { new(Place.Circus), new(Place.Beach), new(Place.Market), new(Place.Playground), new(Place.Castle, Mood.Evening), new(Place.Theatre) },
                        (t, at) => View(at, 1.1f, 0, 40,
                            [Box(252, -450, 1400, 150, 30, "#7A4FC0", "#54309A"), Box(252, -364, 1460, 40, 20, "#FFD15C", "#E0A02E"),
                                Text(t.Line, 50, 252, -448, 1340, 110, Color.White, weight: 800), .. t.Things])),
                },
            }.Fill(),
            Friend("zarir", -690, Pose.Point, 1.25f, Feet),
            Later(Named("right", Pic("🎶", -400, 330, 190))),
            Later(Named("cheer", AsOne(new Confetti()))),
        ]));
    }

    // He is on tour now, from the kitchen to the castle.
    public Node V9()
    {
        // Takes a place but no mood, so the page with the moon calls AboveWords itself to get the
        // night.
        static Node Tour(Place place, params IEnumerable<IPiece?> with) => AboveWords(new(place), with);
        // C10_L06_V9 adds nothing to GapCards, so wrong cards are handled as they are there,
        // without the spoken reasons that V3 hands out page by page.
        var part = new C10_L06_V9();
        // Each row is a sentence with its answer in brackets, three other words, and the pictures
        // before and after. The order of pieces carries the surprises: the moon is listed before
        // the cloud, so it starts behind it and comes out as the cloud leaves for 1500, beyond the
        // right edge. The dove is listed before the nest and so sits in it. Both calls of InSeats
        // seat the same guests in the same places, so only their pose changes.
        var quiz = part.OnPages(Place.Theatre,
            ("Oops! What will [happen] to me now?", "disappear, clap, bow",
                Tour(Place.Kitchen, Fox(0, Pose.Head, 1, Wand).Feels(Feeling.Scared)),
                // He has become as small as a mouse, and she as tall as a fox.
                Tour(Place.Kitchen, Friend("fox", -330, Pose.Shout, .6f, wears: Hat), Friend("mouse", 240, Pose.Ask, 1.7f).Feels(Feeling.Surprised))),
            ("She's holding my hat. She's my [assistant].", "audience, dove, wand",
                Tour(Place.Station, Friend("mouse", 0, Pose.Hold, 1.7f, holds: Hat), Pic("🧳", 480, -130, 400)),
                Tour(Place.Station, Friend("mouse", -300, Pose.Hold, 1.6f, holds: Hat), Friend("fox", 400, Pose.Sleep, 1.1f), Pic("💤", 620, 200, 200))),
            ("Two hundred hands! That's a big [audience].", "magician, wand, dove", InSeats(Pose.Clap), InSeats(Pose.Cheer, Pic("🎉", -210, 300, 280).Comes(.1f))),
            ("Coo! A [dove] is sitting on Bear's head.", "frog, cat, mouse",
                Tour(Place.Park, Friend("bear", 0, Pose.Shrug, 1, -380), Pic(Dove, 0, 290, 280)),
                Tour(Place.Park, Friend("bear", 0, Pose.Head, 1, -380).Feels(Feeling.Surprised), Pic(Dove, 0, 350, 270), Pic("🪺", 0, 245, 270))),
            ("I sat on my [wand]. Crack!", "scarf, flower, sock",
                Tour(Place.LivingRoom, Fox(-160, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Surprised), Pic("💥", 260, -250, 260)),
                Tour(Place.LivingRoom, Fox(-330, Pose.Shrug).Feels(Feeling.Cries), Pic(Wand, 360, -60, 480).Turned(-30), Pic("🩹", 350, -70, 230))),
            ("It will [turn] into something with wings.", "disappear, happen, clap",
                Tour(Place.Garden, Fox(-400, Pose.Point, 1.1f, Wand), Friend("🐛", 330, Pose.Stand, 1.3f)),
                Tour(Place.Garden, Fox(-460, Pose.Cheer), Friend("🦋", 170, Pose.Stand, 1.2f, -140).Bobs(0, 60, .1f, 1))),
            ("Now you see me, and now I [disappear]!", "appear, happen, close",
                Tour(Place.Snow, Fox(-100, Pose.Jump, 1), Pic("snowdrift", 330, -230, 560)),
                // He has jumped into it.
                Tour(Place.Snow, Pic("snowdrift", 130, -190, 960), Pic(Hat, 100, -70, 330), Friend("mouse", -560, Pose.Ask, 1.4f).Feels(Feeling.Surprised))),
            ("The cloud is flying away. Now the moon will [appear].", "disappear, clap, happen",
                AboveWords(new(Place.Hills, Mood.Night), Fox(-360, Pose.PointUp, 1, Wand), Pic("scenery/cloud", 330, 230, 760)),
                AboveWords(new(Place.Hills, Mood.Night), Fox(-360, Pose.Cheer, 1), Pic("🌕", 300, 130, 560), Pic("scenery/cloud", 330, 230, 760).Moves(1500, 230, .1f, 1.4f))),
            ("Bear is holding it tight, so it [won't] disappear!", "will, isn't, hasn't",
                Tour(Place.Party, Friend("bear", -100, Pose.Carry, 1.15f, holds: "🎂"), Fox(480, Pose.Point, .85f, Wand)),
                Tour(Place.Party, Friend("bear", -260, Pose.Carry, 1.15f, holds: "🎂").Feels(Feeling.Laughs), Friend("fox", 440, Pose.Head, .95f).Feels(Feeling.Surprised))),
            ("I can do real magic. I'm a [magician]!", "dancer, doctor, baker",
                Tour(Place.Castle, Fox(0, Pose.Bow)),
                Tour(Place.Castle, Fox(0, Pose.Jump, 1), Friend("🐉", -520, Pose.Cheer, 1), Pic(Dove, 480, 100, 400).Mirrored())));

        // part must be the object whose OnPages built quiz, since the two go in together as one
        // exercise. The stage is the closing picture, and Ends gives it the last words: Fox sits
        // at the right with his popcorn, which is the answer to Mouse's question.
        return WithCounter(quiz, part, Stage(1.3f,
                new Confetti(),
                Friend("mouse", -620, Pose.Bow, 1.5f, Feet, wears: Hat),
                Pic("🍿", 130, -90, 760),
                Friend("fox", 640, Pose.Eat, 1.3f, Feet, "🍿").Feels(Feeling.Yummy)))
            .Ends("mouse", "Thank you, ladies and gentlemen! And where's our magician? At lunch!");
    }
}
