/*
 * Builds four exercises about an egg that waits, knocks and hatches: choosing a word, joining
 * halves of words, and twice putting a sentence in order. Each starts from a table with one row
 * for a question, and takes prompts, answers and pages from it in the same order, so the row is
 * the only place to change. The exercise object is made before its cards, because every card
 * reports a tap to that object's OnCardClick. The two sentence exercises differ only in their
 * tables and share one builder.
 */
namespace Kestova.Camps;

// The egg waits at Zarir's, and then it opens.
public sealed partial class C9_L25
{
    /// <summary>
    /// In each row the answer must be spelled exactly like one of the two words. The right one
    /// stands second, first, second, first, so its place gives nothing away.
    /// </summary>
    static Node RightWord()
    {
        (string Line, string Answer, string[] Words, Node Page)[] asked =
        [
            ("Nobody knows its family. The egg is …", "unhappy", ["happy", "unhappy"], Becomes(new(Place.Beach, Mood.Rain),
                [Pic(WalkingEgg, -330, -130, 560).Turned(-14), Pic("💧", -180, -60, 130), Pic("💧", -500, -110, 130)],
                [Friend("zarir", -640, Pose.Promise, 1.15f, -430).Dressed(Color.Green).Feels(Feeling.Sad), Pic(WalkingEgg, -170, -130, 560).Turned(-18), Pic("💧", -130, -30, 150).Moves(-130, -220, .3f, 1.5f)])),
            ("Look how it dances! One foot, two …", "feet", ["feet", "foots"], Becomes(new(Place.Theatre),
                [Pic(WalkingEgg, -330, -70, 680)],
                [Pic(WalkingEgg, -330, -70, 680).Bobs(0, 90, .1f).Wobbles(12, .7f).Bobs(0, 90, 1.3f), Pic("🎶", -760, 230, 240).Comes(.1f)])),
            ("The whole street wakes up. The egg knocks …", "loudly", ["quietly", "loudly"], Becomes(new(Place.Street, Mood.Night),
                [Pic(WalkingEgg, -330, -90, 620).Wobbles(7, .2f).Wobbles(7, 1)],
                [Pic(WalkingEgg, -130, -90, 620).Wobbles(9, .1f).Wobbles(9, .8f).Sounds("fx:knock", .1f), Friend("bear", -690, Pose.Ears, 1.2f, -420).Feels(Feeling.Angry)])),
            ("Nobody else can carry the egg now. Elephant is the …", "strongest", ["strongest", "stronger"], Becomes(new(Place.Hills),
                [Friend("🐘", -330, Pose.Stand, 1.35f, -390), Pic(WalkingEgg, -450, 120, 330)],
                [Friend("🐘", -330, Pose.Stand, 1.35f, -390).Feels(Feeling.Proud), Pic(WalkingEgg, -450, 120, 330).Bobs(0, 90, .1f).Bobs(0, 90, .8f)])),
        ];
        // The answers are read from the rows in order, so answer, prompt and page of a question
        // have the same index.
        var part = new TestOneTapPart2 { _Answers = [.. asked.Select(a => a.Answer)], tapDelay = 2, correctDelay = 2 };
        // The result of With isn't kept: the cards get on to the stage because they are added to
        // the page itself, which is handed on just below. The cards of a page stand at 150 and 150
        // - 280 = -130.
        foreach (var a in asked) a.Page.With(a.Words.Select((word, i) => WordCard(word, 620, 210, 560, 150 - i * 280).Calls(part.OnCardClick)));
        // The pages go in with the cards already on them. Opens adds a scene before the first
        // question, with its speaker and line.
        return Asked(part, [.. asked.Select(a => a.Line)], Own(part, asked.Select(a => a.Page)))
            .Opens(("zarir worried", "No family anywhere! Poor little egg.", Page(Place.Beach, Mood.Evening,
                Friend("zarir", -360, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Sad),
                Pic(WalkingEgg, 260, -150, 520))));

        // Every piece of the first picture gets an Instead that points to that very node, and the
        // new pieces come along with them. The dancing egg shows why: it has the same place and
        // size in both lists, -330, -70 and 680, so it seems to be one egg that starts to move.
        // The parameter is an array, so both uses see the same nodes.
        static Node Becomes(Backdrop place, Node[] first, Node[] then) => Page(place, [.. first, LeadsTo([.. first.Select(f => new Instead { of = f }), .. then])]);
    }

    // The first half, and then the second: the year goes by in words of two halves.
    static Node Halves()
    {
        (string Line, string First, string Second, Node Page)[] asked =
        [
            ("He stands in the garden, and in spring he's gone.", "snow", "man", Page(Place.Snow,
                Pic("⛄", -260, -60, 720),
                // It has a carrot, too.
                Pic(Egg, 430, -130, 520),
                Pic("🥕", 430, -120, 190).Turned(50).Comes(.5f))),
            ("It swims in a round bowl.", "gold", "fish", Page(Place.LivingRoom,
                Pic("goldfish-bowl", -200, -90, 720),
                Pic(Egg, 540, -150, 480).Wobbles(-9, .3f).Wobbles(-9, 1),
                Pic("❤️", 270, 170, 190).Comes(.5f))),
            ("Once it was a caterpillar.", "butter", "fly", Page(Place.Garden,
                Pic(Egg, 330, -180, 470),
                Pic("🦋", -460, 60, 560).Moves(-20, 40, .1f, .8f))),
        ];
        (string Word, Sprite Picture)[] first = [("gold", "🥇"), ("butter", "🧈"), ("snow", "❄️")], second = [("fly", "🪰"), ("cake", "🍰"), ("man", "👨🏻"), ("fish", "🐟")];
        // An answer is both halves with a comma and no space, such as "snow,man", so the halves in
        // the rows must be spelled as on the cards.
        var part = new C9_L25_V11_2 { m_Answer = [.. asked.Select(a => $"{a.First},{a.Second}")] };
        // Three upper halves and then four lower ones. "cake" belongs to no question and is there
        // to mislead. The sign of the last number also picks the shape: 215 gives upper shells and
        // -165 lower ones.
        part.CardList = [.. Half(first, 560, 215), .. Half(second, 450, -165)];
        // The cards are taken from part.CardList instead of being built again, so the ones on the
        // stage are those the exercise knows. After them come the joined pages, each named by its
        // whole word, such as "snowman", and large enough to cover the cards.
        return On(Place.Garden, Asked(part, [.. asked.Select(a => a.Line)],
            [
                .. part.CardList,
                Named("joined", Group("", 0, 0, World.Width, World.Height, asked.Select(a => Later(a.First + a.Second, a.Page.With(
                    Panel("sign", 0, 355, 700, 130, Color.White, new PopUp(), Text(a.First + a.Second, 100, 0, 0, 680, weight: 800))))))),
            ]))
            .Opens(("owl happy", "An egg needs time. Put two halves together, and the year goes by!", Page(Place.Snow,
                Nest(300, -150, 700),
                Friend("owl", 300, Pose.Sit, .75f, -30),
                Pic(Egg, 300, -40, 290),
                Friend("zarir", -460, Pose.Stand, 1.3f, -430).PutsOn("🧣"))));

        // Upper halves of shells, and lower ones that wait for them.
        IEnumerable<Node> Half((string Word, Sprite Picture)[] words, float step, float y) => words.Zip(SideBySide(words.Length, step), (half, x) =>
        {
            // The card is 40 narrower than the step, which leaves a gap between neighbours: 560
            // gives 520 above, and 450 gives 410 below.
            var (width, upper) = (step - 40, y > 0);
            // Half the width and half the height, as the shell is drawn around its middle. The
            // full height is 280, so the upper row reaches from 355 down to 75 and the lower one
            // from -25 to -305.
            var (w, h) = (width / 2, 140);
            // In a path y grows downwards, so the teeth at +h are the lower edge of an upper
            // shell, and those at -h the upper edge of a lower one. The second path is the first
            // with the sign of each y turned round; keep the two in step. A tooth is 50 deep, and
            // for w = 260 the tips of an upper shell are at -260, -52 and 156.
            var shell = upper
                ? $"M {-w} {h} L {-w * .6f} {h - 50} L {-w * .2f} {h} L {w * .2f} {h - 50} L {w * .6f} {h} L {w} {h - 50} C {w} {-h * .6f} {w * .5f} {-h} 0 {-h} C {-w * .5f} {-h} {-w} {-h * .6f} {-w} {h} Z"
                : $"M {-w} {-h} L {-w * .6f} {50 - h} L {-w * .2f} {-h} L {w * .2f} {50 - h} L {w * .6f} {-h} L {w} {50 - h} C {w} {h * .6f} {w * .5f} {h} 0 {h} C {-w * .5f} {h} {-w} {h * .6f} {-w} {-h} Z";
            // Group and text use the same word that stands in the answers. The text gets 60 less
            // than the width, so it stays off the curved sides, and the wrong sign comes last to
            // lie over the rest.
            return Group(half.Word, x, y, width, h * 2,
                new Shape { Color = Color.Clear },
                Cut(shell, 10, upper ? "#D9CBFF" : "#C9F0DC", upper ? "#A990F0" : "#7FCFA5"),
                RightMark(width, h * 2),
                Pic(half.Picture, 0, upper ? 55 : 35, 150),
                Text(half.Word, 88, 0, upper ? -62 : -78, width - 60, weight: 800),
                WrongSign(150)).Calls(part.OnCardClick);
        });
    }

    /// <summary>
    /// The pieces above the words move on as the sentence grows, and the last part of a row takes
    /// over the stage when it is done. In the first row the egg of 400 strides to 1.7 times that,
    /// 680. In the third the order of the pieces matters: the eyes come before both shells, so they
    /// are hidden until the upper shell rises from 195 to 330.
    /// </summary>
    static Node Hatching() => Sentence(new C9_L25_V11_5(), Place.LivingRoom,
            ("Yesterday it was small. Look at it now!", "The egg is getting bigger.",
                [
                    // Yesterday's photo hangs on the wall.
                    Framed(Page(Place.LivingRoom, Pic(Egg, 0, -180, 360)), -640, 230, 420, 300),
                    Friend("zarir", -200, Pose.Head, .8f, Floor).Feels(Feeling.Surprised), Pic(Egg, 330, 120, 400).StridesTo(330, 230, 1.7f),
                ],
                Page(Place.LivingRoom,
                    Pic("scenery/sofa", -160, -220, 900).Moves(-560, -220, .3f, 1).Turns(12, .3f, 1),
                    Friend("zarir", -420, Pose.Fall, 1, -130).Floating().Moves(-640, -160, .3f, 1),
                    Pic(Egg, 330, -80, 560).Grows(1.35f, .2f, 1.1f))),
            ("Bang! Bang! Bang! Ask about it!", "Who is knocking so loudly?",
                [Friend("owl", -260, Pose.Listen, 1, Floor).Feels(Feeling.Surprised).StridesTo(-760, Floor), Pic(Egg, 230, 190, 540).Wobbles(7, .3f).Wobbles(7, 1.2f)],
                Page(Place.LivingRoom,
                    Friend("owl", -600, Pose.Ears, 1.25f, -420).Feels(Feeling.Surprised),
                    Pic(CrackedEgg, 200, -30, 800).Wobbles(6, .1f).Wobbles(6, .8f).Sounds("fx:knock", .1f).Sounds("fx:knock", .8f),
                    Pic("💥", 620, 260, 280).Comes(.2f))),
            ("Shh! There's somebody in it, and there's no hurry.", "The shell opens very slowly.",
                [
                    Friend("owl", -620, Pose.Hush, 1, Floor), Friend("zarir", 640, Pose.Beg, 1, Floor),
                    // Two eyes look out.
                    Pic("👀", 0, 185, 230), Pic(UpperShell, 0, 195, 540).StridesTo(0, 330), Pic(LowerShell, 0, 170, 540),
                ],
                Page(Place.LivingRoom,
                    Friend("zarir", -640, Pose.Beg, 1.2f, -420).Feels(Feeling.Surprised),
                    Pic("🦕", 220, -130, 540).Floating().Moves(220, 30, .3f, 1.3f),
                    Pic(UpperShell, 220, -110, 640).Moves(70, 190, .3f, 1.3f).Turns(14, .3f, 1.3f),
                    Pic(LowerShell, 220, -110, 760))))
        .Opens(("owl happy", "Spring is here, and the egg is warm. Tap the words in the right order!", Page(Place.Garden,
            Friend("owl", -430, Pose.Hush, 1.4f, -430),
            Pic(Egg, 330, -110, 640).Wobbles(7, .4f).Wobbles(7, 1.3f))));

    /// <summary>
    /// The friends must follow the slope of the plank. Turned by 8 degrees it rises about 32 over a
    /// step of 230, which is the 32 for each friend, and turned by 14 it rises about 52 over 210.
    /// Change an angle or a step and the friends no longer sit on the wood.
    /// </summary>
    static Node Baby() => Sentence(new C9_L25_V11_6(), Place.Garden,
            ("Three friends are sitting on the other side. Ask!", "How much does the baby weigh?",
                [
                    Plank(0, 30, 1700, 40).Turned(8), Pic("🪨", 0, -50, 190), Pic("🦕", -560, 140, 520),
                    .. new[] { "fox", "bear", "panda" }.Select((who, i) => Friend(who, 230 + i * 230, Pose.Sit, .6f, 60 + i * 32).Floating().StridesTo(230 + i * 230, 110 + i * 62)),
                ],
                Page(Place.Playground,
                    Pic("🪨", 0, -350, 300),
                    Plank(0, -170, 1700, 46).Turned(14),
                    Pic("🦕", -560, -40, 560),
                    AsOne(new[] { "fox", "bear", "panda" }.Select((who, i) => Friend(who, 300 + i * 210, Pose.Sit, .62f, -185 + i * 52).Floating().Feels(Feeling.Surprised))))),
            ("Dad is standing on his toes, and it doesn't help.", "The baby is taller than Dad.",
                [Friend("dad", -300, Pose.PointUp, .74f, Floor).FacingRight(), Pic("🦕", 300, 170, 600).StridesTo(300, 230, 1.3f)],
                Page(Place.Garden, Pic("🦕", 300, 40, 1080), Friend("dad", -560, Pose.PointUp, .82f, -420).FacingRight())),
            ("Aunt Cow is on the phone. What does she want to know?", "What does the baby look like?",
                // It comes out from behind the bush.
                [Friend("🐮", -560, Pose.Phone, 1.05f, Floor), Pic("🦕", 560, 150, 480).StridesTo(0, 150), Near("bush", 640, 60, 760)],
                Page(Place.Garden,
                    // Just like its new family.
                    Friend("zarir", -400, Pose.Cheer, 1.3f, -430, wears: "🎩"),
                    Pic("🦕", 360, -60, 760),
                    Pic("🎩", 125, 265, 230).Comes(.5f))))
        .Opens(
            ("🦕 happy", "Mummy!", Page(Place.LivingRoom,
                Pic("🦕", 300, -40, 760).Bobs(0, 70, .2f),
                Pic("❤️", -60, 330, 200).Comes(.4f),
                Friend("zarir", -500, Pose.Stand, 1.3f, -430).Feels(Feeling.Surprised))),
            ("zarir surprised", "Me? But I have fur! Well, then … come here, baby.", Page(Place.LivingRoom,
                Friend("zarir", -300, Pose.Shrug, 1.5f, -470),
                Pic("🦕", 430, -80, 640))));

    // Where feet stand above the words.
    const float Floor = -75;

    // Above is what the words are about, and it goes on with each of them. When they stand in their order, it happens on the whole stage.
    static Node Sentence(SentenceInALine part, Place place, params IReadOnlyList<(string Line, string Sentence, IPiece[] About, Node Then)> asked)
    {
        // Cut at single spaces, so two spaces in a row would make a card without a word. Capital
        // and full stop stay on their words and help to find the first and the last.
        string[][] words = [.. asked.Select(a => a.Sentence.Split(' '))];
        var line = Text("", 68, 0, 0, 1640, weight: 800);
        // One line serves all questions. Its upper edge is at -165 + 48 = -117, under Floor, so
        // nobody above stands on it.
        var board = Panel("line", 0, -165, 1640, 96, Color.White, line);
        // The exercise gets the label that sits in the board, so what it writes there is seen on
        // the stage.
        part._Input = line.Get<Label>();
        part.contentList2 = [.. asked.Select(a => a.Sentence)];
        // Reads the list set just above, so it must come after it; text and voice then have the
        // same order.
        part.clipList2 = Spoken(part.contentList2);
        // The words in their right order, joined by commas, as in "The,egg,is,getting,bigger." A
        // comma inside a sentence would blur where a word ends.
        part.m_Answer = [.. words.Select(w => string.Join(',', w))];
        // Mixes the cards in the same way each time. The places 0 to 5 get the keys 3, 1, 6, 4, 2,
        // 0, so "The egg is getting bigger." lies as "egg bigger. The getting is". The keys differ
        // for up to seven words, but a word that occurs twice gets the key of its first place both
        // times. Five words get cards of 346, six get 285. ToArray is needed because the cards are
        // used twice, and a lazy query would build new ones the second time.
        Node[][] cards = [.. words.Select(w => w.OrderBy(word => (Array.IndexOf(w, word) + 2) * 5 % 7).Zip(SideBySide(w.Length, 1830f / w.Length), (word, x) => Card(word, x, 1830f / w.Length - 20)).ToArray())];
        part.CardList = [.. cards.SelectMany(c => c)];
        // Sentences and cards are paired by index, so each question shows only its own words. The
        // page that follows a solved sentence also carries an Instead for the board, which
        // therefore has to be the same node that stands last here.
        return On(place, Asked(part, [.. asked.Select(a => a.Line)],
            Own(part, asked.Zip(cards, (a, own) => Group("question", 0, 0, World.Width, World.Height,
                [Landscape(new(place), 2, 0, 540), .. a.About, .. own, Later("then", a.Then.With(new Instead { of = board }))]))),
            board));

        // The cards lie just under the line: their upper edge is at about -222, and the line ends
        // at -213.
        Node Card(string word, float x, float width) => Panel(word, x, -285, width, 125, "#FFF3D6",
            Text(word, 68, 0, 0, width - 20, weight: 800),
            WrongSign(100)).Calls(part.OnCardClick);
    }
}
