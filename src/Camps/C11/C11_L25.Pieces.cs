/*
 * Builds two exercises in which things are put in order: four pictures of a process, and five
 * words of a sentence. WhatComesFirst and WhatIf each describe their questions as Rows through a
 * local builder, and Ordered turns the Rows into places and cards and hands both to a
 * PlacesInOrder part. While it is played, LoadQuestion hides what lies in the places and shows the
 * cards, Picked fills a place and hides its card, and Solved shows the scene "then" and says the
 * line that follows. The builders and Ordered share mixedFour and mixedFive, so where a card hangs
 * and its order in the card list must come from the same array.
 */
namespace Kestova.Camps;

// What comes first, and what comes then? Things and words find their places in the scene itself.
public sealed partial class C11_L25
{
    /// <summary>What has its turn: its card, what waits in its place, and what comes there.</summary>
    sealed record Turn(string Name, Node Card, Node Waits, Node Comes);

    /// <summary>Whoever it is about changes with each step, if there are several of them. More may be heard than is read.</summary>
    sealed record Row(string Line, string Heard, string Then, Node About, Node[] Who, Turn[] Turns, Node Scene);

    // The first one never hangs first, and the last one hangs beside its place.
    static readonly int[] mixedFour = [2, 0, 1, 3], mixedFive = [3, 1, 0, 2, 4];

    /// <summary>
    /// Fills the part from the rows, one entry per question in each list, so that one question
    /// number fits them all. It needs at least one row and at least one Who in each, and all rows
    /// of a call must have the same number of turns, which must also be the number of picks the
    /// part was made with: four for C11_L25_V11_4, five for C11_L25_V11_5.
    /// </summary>
    static Node Ordered(PlacesInOrder part, string host, params IReadOnlyList<Row> asked)
    {
        // Turns stand in the right order, so the joined names are the answer, such as "fruit,dry
        // beans,mill,chocolate". The comma separates them, which is why no name may have one of
        // its own.
        part.m_Answer = [.. asked.Select(a => string.Join(',', a.Turns.Select(t => t.Name)))];
        // The line that follows a solved question. DisplayContent2 takes it and its clip by the
        // same index, so the clips are made from this very list.
        part.contentList2 = [.. asked.Select(a => a.Then)];
        part.clipList2 = Spoken(part.contentList2, host);
        // Each place holds what waits there and a hidden "right", which PlacesInOrder shows when
        // the place is filled. With it, Comes stands in for Waits and Who[i + 1] for Who[i]. With
        // four in Who, filling the first place brings the second one, and the fourth place changes
        // nobody, as there is no fifth. With only one in Who, the same one stays throughout.
        Node[][] places = [.. asked.Select(a => a.Turns.Select((turn, i) => Group($"place {i + 1}", 0, 0, 0, 0,
            turn.Waits,
            Later("right", AsOne(new Instead { of = turn.Waits }, turn.Comes, i + 1 < a.Who.Length ? new Instead { of = a.Who[i] } : null, a.Who.ElementAtOrDefault(i + 1))))).ToArray())];
        // The first question decides for all of them. Whatever hasn't four turns is taken to have
        // five, so another number of turns needs its own array here and in the builder that hangs
        // the cards.
        var mixed = asked[0].Turns.Length == 4 ? mixedFour : mixedFive;
        // Turns the table round: places goes by question and then by turn, but the part wants the
        // first place of each question, then the second, and so on. With four turns At(4) is
        // empty, and the part doesn't ask for it, since it looks only at as many places as it has
        // picks.
        Node[] At(int i) => i < mixed.Length ? [.. places.Select(p => p[i])] : [];
        (part._Input1, part._Input2, part._Input3, part._Input4, part._Input5) = (At(0), At(1), At(2), At(3), At(4));
        // Cards are listed in the mixed order, which is also their order from left to right,
        // because the builders hang them by the same array. Each one carries the name that is
        // compared with the answer.
        Node[][] cards = [.. asked.Select(a => mixed.Select(i => Speaking(a.Turns[i].Card, a.Turns[i].Name, host).Calls(part.OnCardClick)).ToArray())];
        // One flat list over all the questions. LoadQuestion shows every card in it again, since
        // each right pick has hidden one.
        part.CardList = [.. cards.SelectMany(c => c)];
        // One group for each question, in the order of the rows, because SceneAfter finds the
        // question by its index among the children and then looks for its child "then". Only the
        // first of Who is put in here; the others come with the places.
        var group = On(Place.Meadow, Asked(part, [.. asked.Select(a => a.Line)],
            Own(part, asked.Select((a, q) => Group("question", 0, 0, World.Width, World.Height, [a.About, a.Who[0], .. places[q], .. cards[q], a.Scene])))));
        // Stands after Asked, so that what is heard comes from Heard and not from the written
        // Line. The two differ in WhatIf, where the sentence is heard as well but isn't written
        // out, as it would give the order away.
        part.clipList = Spoken(asked.Select(a => a.Heard), host);
        return group;
    }

    /// <summary>
    /// A card with its marks for right and wrong around any face. The place given is its middle,
    /// which is how both builders reckon it.
    /// </summary>
    static Node ToTap(string name, Vector2 at, float width, float height, Node face) =>
        Panel(name, at.X, at.Y, width, height, "#FFF3D6", RightMark(width, height), face, WrongSign(130));

    /// <summary>
    /// Five questions of four steps each. The local Steps lays out one of them; the calls below
    /// give it only what differs, with the steps in their right order, since mixing is done by
    /// mixedFour alone.
    /// </summary>
    static Node WhatComesFirst()
    {
        // Four stands, each for one large picture; whoever waits for the last one stands beside them, on the left or on the right.
        static Row Steps(string line, string then, Backdrop place, Color colour, int side, Func<float, Pose, Node> who, Pose[] does, (string Name, Sprite Picture, float Size)[] steps, Node scene)
        {
            // The stands move away from whoever waits: side -1 adds 180 to each x and puts who at
            // -735, side 1 takes 180 away and puts who at 735.
            float[] at = [.. SideBySide(4, 350).Select(x => x - side * 180)];
            // Here i is the place and not the card. The number that waits and the name that comes
            // are both written with it, so the name lands exactly where the number stood.
            Node Written(string text, int i) => Text(text, 54, at[i], -336, 322, color: Color.White, weight: 800);
            // Card i hangs where mixedFour holds i: with [2, 0, 1, 3] the first step hangs second,
            // the second third, the third first and the fourth last. A picture's height goes by
            // its size, so that large and small ones stand on the same stand: 430 gives 430 * .46
            // - 286 = -88, and its lower edge is at about -303; for 560 it is about -308. Zip
            // stops at the shorter list, so four poses are needed for the light to reach the last
            // stand.
            return new(line, line, then,
                AsOne([Landscape(place, 1.3f, 0, 60), .. at.Select(x => AsOne(Box(x, -330, 336, 96, 24, colour, colour.Darker(.15f)), Oval(x, -284, 336, 84, colour.Lighter(.6f), colour.Lighter(.35f))))]),
                // The next one to be filled shines.
                [.. at.Zip(does, (x, pose) => AsOne(Pic("soft light", x, -170, 460), who(side * 735, pose)))],
                [.. steps.Select((step, i) => new Turn(step.Name,
                    ToTap(step.Name, new(at[Array.IndexOf(mixedFour, i)], 272), 336, 316, Pic(step.Picture, 0, 0, 300)),
                    Written($"{i + 1}", i),
                    AsOne(Pic(step.Picture, at[i], step.Size * .46f - 286, step.Size).Comes(.05f), Written(step.Name, i))))],
                scene);
        }
        // A pose in the list is seen while the place of the same number is still to be filled. So
        // Jun's Cheer, the fourth, comes once "rinse" is in its place, and it is the only one
        // without brown hands.
        return Ordered(new C11_L25_V11_4(), "panda",
                Steps("How does a fruit become chocolate?", "One piece for Fox. And the rest?", Place.Jungle, "#9A6238", -1,
                    (x, pose) => Friend("panda", x, pose, 1, -430), [Pose.PointUp, Pose.Explain, Pose.Think, Pose.Beg],
                    [("fruit", Fruit, 430), ("dry beans", DryBeans, 430), ("mill", "hand-mill", 430), ("chocolate", "🍫", 430)],
                    // Mouse takes the rest.
                    Alive(new(Place.Kitchen),
                        Friend("fox", -480, Pose.Head, 1.25f, -380).Feels(Feeling.Surprised), Table(-480, -430, 620, 210), Pic(OnePiece, -480, -165, 300),
                        Pic("🍫", 420, -210, 720).Floating().Turned(45), Friend("mouse", 420, Pose.SitOnTheGround, 1.25f, -40).Feels(Feeling.Chews).Floating())),
                Steps("Turn on the tap! How do hands get clean?", "Dinner is ready!", Place.Bathroom, "#3F8FC4", 1,
                    (x, pose) => pose == Pose.Cheer ? Friend("jun", x, pose, 1, -430) : Friend("jun", x, pose, 1, -430).Dressed(hands: "#7A4A26"), [Pose.Shrug, Pose.Shrug, Pose.Shrug, Pose.Cheer],
                    [("tap", Tap, 430), ("soap", "🧼", 350), ("rinse", Rinsed, 430), ("towel", "towel", 430)],
                    Alive(new(Place.Kitchen),
                        Friend("panda", -560, Pose.Hold, 1.2f, holds: "🍝"),
                        // Whoever has clean hands is the first.
                        Friend("jun", -80, Pose.WakeUp, 1.15f).Feels(Feeling.Proud), AsOne(new[] { -300f, 140 }.Select(x => Pic("✨", x, 130, 170).Comes(.2f))),
                        Friend("bear", 800, Pose.Run, 1.05f).Walks(430).Does(Pose.Cheer, 1.4f),
                        Friend("mouse", 1100, Pose.Run, .9f).Walks(780).Does(Pose.Cheer, 1.5f))),
                Steps("The sun is shining on the snowman. Where does he go?", "Did you miss me?", new(Place.Snow, Mood.Snow), "#6C6FC0", -1,
                    (x, pose) => AsOne(Pic("☀️", x, 280, 270), Friend("rabbit", x, pose, .88f, -430)), [Pose.Wave, Pose.Shrug, Pose.PointUp, Pose.Beg],
                    [("snowman", Dripping, 560), ("puddle", Melted, 520), ("cloud", Rising, 560), ("snowflake", "❄️", 430)],
                    Alive(new(Place.Snow, Mood.Evening | Mood.Snow),
                        Friend("rabbit", -450, Pose.Stand, 1.2f).Feels(Feeling.Surprised, .7f).Does(Pose.Cheer, 1.3f),
                        Pic("⛄", 250, 900, 640).Moves(250, -90, .2f, .7f))),
                Steps("What makes the bottle go boom? The vinegar goes in last.", "Nice hat, Fox!", new(Place.Laboratory, Mood.Night), "#C0508A", 1,
                    (x, pose) => Friend("fox", x, pose, .82f, -430), [Pose.Count, Pose.Explain, Pose.Point, Pose.Ears],
                    [("bottle", Open, 460), ("baking soda", "baking-soda", 440), ("vinegar", "vinegar", 460), ("foam", Foaming, 440)],
                    Alive(new(Place.Laboratory, Mood.Night),
                        Friend("fox", -330, Pose.Stand, 1.2f).Feels(Feeling.Surprised, .5f),
                        Pic(Foaming, 330, -70, 620).Grows(1.3f, .2f, 1),
                        Pic("☁️", 330, 200, 380).Comes(.4f).Moves(-330, 330, .6f, .7f))),
                Steps("First there's only a flower. How is honey made?", "Bear has brought his biggest spoon.", Place.Garden, "#D9822B", -1,
                    (x, pose) => Friend("bear", x, pose, .92f, -430), [Pose.Nose, Pose.Listen, Pose.Mouth, Pose.Beg],
                    [("flower", "🌼", 430), ("bee", "🐝", 430), ("beehive", "beehive", 430), ("jar", "🍯", 430)],
                    Alive(new(Place.Garden, Mood.Evening),
                        Pic("🍯", 520, -190, 440),
                        // It is as tall as he is.
                        Pic("🥄", -25, 900, 800).Turned(-45).Moves(-25, -30, .2f, .7f),
                        Friend("bear", -330, Pose.Wave, 1.15f, -430).Feels(Feeling.Hungry))))
            .Opens(("robot happy", "What comes first? And then? And then? And then?", Page(Place.Kitchen,
                Robot(330, Pose.Count, 1.4f, -430),
                Friend("panda", -400, Pose.Head, 1.15f, -430, wears: "cook's cap"))));
    }

    /// <summary>
    /// Five sentences of exactly five words, counted by their spaces. With fewer, mixedFive would
    /// reach past the last word; with more, a word would have no place in it. The local Said lays
    /// out one sentence, and the calls give the shape under the words, the scenery and who is in
    /// it.
    /// </summary>
    static Node WhatIf()
    {
        // Used for measuring and for writing alike, as is the weight of 800. If only one of them
        // changes, the words no longer fit their boards and cards.
        const float letters = 110;
        // Words lie close together, each as wide as it is.
        static (float X, float Width)[] Close(IReadOnlyList<string> words)
        {
            // The 76 leaves 38 free on either side of the word.
            float[] wide = [.. words.Select(word => new Label(word, letters) { Weight = 800 }.Measure().X + 76)];
            // Half of the whole row, with 12 between neighbours, so that the row has its middle at
            // 0.
            var left = -(wide.Sum() + 12 * (words.Count - 1)) / 2;
            // Gives the middle of each word, not its left edge. For widths 200 and 300 the row
            // begins at -256, and the middles are -256 + 100 = -156 and -256 + 200 + 12 + 150 =
            // 106, so it ends at 256.
            return [.. wide.Select((w, i) => (left + wide.Take(i).Sum() + 12 * i + w / 2, w))];
        }
        // The sentence lies on what it speaks of, and its words so far above or below. It is heard first.
        static Row Said(string line, string then, string sentence, Func<int, float> height, float apart, Func<int, float, Node> under, Node[] about, Func<float[], Node[]> who, Node scene)
        {
            // Commas and full stops stay with their words and are seen on the cards; only the
            // names are trimmed.
            var words = sentence.Split(' ');
            // The same words are laid out twice, since they differ in width: the mixed row needs
            // middles of its own and can't borrow those of the sentence.
            var (places, hang) = (Close(words), Close([.. mixedFive.Select(i => words[i])]));
            // The shapes under the words are drawn around 0 and then moved to their word, so under
            // needs only the number and the width. Who gets the middles of the places, for
            // somebody who moves along with the sentence, as Bear does.
            return new(line, $"{line} {sentence}", then,
                AsOne([.. about, .. places.Select((p, i) => AsOne(under(i, p.Width)).At(p.X, height(i)))]),
                who([.. places.Select(p => p.X)]),
                [.. words.Select((word, i) =>
                {
                    // Where the word hangs, while i is where it belongs. "If ice melts, it's
                    // water." hangs as "it's ice If melts, water.", so "If" has card 2. The card's
                    // height goes by card and not by i, so that a climbing row of places has a
                    // climbing row of cards: Bear's go from -355 up to -275.
                    var card = Array.IndexOf(mixedFive, i);
                    // A name can't have a comma.
                    return new Turn(word.Trim(',', '.'),
                        ToTap(word.Trim(',', '.'), new(hang[card].X, height(card) + apart), hang[card].Width, 146, Text(word, letters, 0, 0, hang[card].Width, weight: 800)),
                        Text("?", letters, places[i].X, height(i), 200, color: Color.SoftInk.Fade(.6f), weight: 800),
                        Text(word, letters, places[i].X, height(i), places[i].Width, weight: 800).Comes(.05f));
                })],
                scene);
        }
        static Node Ground(Backdrop place) => Landscape(place, 1.7f, 0, 320);
        // A positive apart hangs the cards above the places and a negative one below: the lake has
        // places at -322 and cards at -154, the hats have places at 318 and cards at 150. Bear has
        // four nodes for five words: he moves on with each of the first three and then stays on
        // the fourth stone.
        return Ordered(new C11_L25_V11_5(), "robot",
                Said("The sun is shining on the lake.", "And the duck can swim again.", "If ice melts, it's water.", _ => -322, 168, (_, wide) => Box(0, 0, wide, 154, 40, "#FFFFFF", "#A9DBF5"),
                    [
                        Ground(new(Place.Park, Mood.Snow)), Oval(0, -230, 2300, 560, "#E3F6FF", "#8CCBEC"),
                        Pic("☀️", 540, 240, 470),
                    ],
                    _ => [AsOne(Oval(-250, -92, 430, 60, "#3F8FC450"), Pic("🦆", -260, 140, 540))],
                    // The same lake, and it's open.
                    Later("then", View(Place.Park, Mood.Snow, 1.5f, 0, 130,
                        Oval(120, -210, 1560, 470, "#8FD8F7", "#3E9BD6"), Oval(-330, -90, 330, 90, "#FFFFFF", "#CFEAF8"), Oval(640, -130, 380, 100, "#FFFFFF", "#CFEAF8"), Oval(560, -340, 300, 84, "#FFFFFF", "#CFEAF8"),
                        Pic("🦆", 1250, -50, 620).Floating().Moves(160, -50, .1f, 1.1f),
                        Robot(-740, Pose.Clap, 1.05f, -380),
                        Pic("☀️", 640, 300, 320)))),
                Said("Mouse is running with a basket. Careful!", "Fried egg, anybody?", "Eggs break if they fall.", _ => -318, 172, (_, wide) => Oval(0, 0, wide, 176, "#FFFDF6", "#F3D9B5"),
                    [
                        Ground(new(Place.Farm)), Box(0, -385, 2100, 110, 30, "#F0C457", "#C98F2E"),
                        Friend("🐔", 620, Pose.Cheer, 1.1f, -50).Feels(Feeling.Surprised),
                    ],
                    _ => [AsOne(
                        Pic(Doing("mouse", Pose.Run), -490, 140, 590),
                        // One has fallen out of it.
                        AsOne(Pic("🥚", -45, 95, 120).Turned(-14), Pic("🥚", 40, 95, 120).Turned(16), Pic("🧺", 0, 0, 270)).Turned(-28).At(-270, 100),
                        Pic("🥚", 60, 100, 150).Turned(-70), Stroke("M 0 0 V -60 M 45 10 V -50 M -45 10 V -50", 9, Color.White).At(60, 200),
                        Oval(90, -30, 300, 80, "#FFFFFF", "#E3ECF5"), Oval(90, -20, 110, 56, "#FFD23F", "#F5A623"),
                        AsOne(new[] { -1, 1 }.Select(side => Cut("M -52 0 L -30 -24 L -8 2 L 14 -22 L 32 4 L 52 -8 Q 46 58 0 58 Q -46 58 -52 0 Z", 5, "#E9A872", "#C97F4A").Turned(side * -24).At(90 + side * 165, -20))))],
                    Alive(new(Place.Farm),
                        Friend("mouse", -480, Pose.Run, 1.1f).Does(Pose.Fall, .3f),
                        Friend("fox", 380, Pose.Stand, 1.2f).Feels(Feeling.Surprised, 1),
                        Pic("🥚", -380, 0, 190).Moves(380, 330, .4f, .6f).Leaves(1),
                        Pic("🍳", 380, 300, 330).Comes(1))),
                // With each word he is one stone higher.
                Said("The mountain is high, and his coat is warm.", "Here's a towel.", "If Bear climbs, he sweats.", i => 20 * i - 205, -150, (_, wide) => Box(0, 0, wide, 146, 40, "#E6E8EF", "#A9B0C2"),
                    [
                        Landscape(Place.Mountains, 1.2f, 0, 60),
                        // One stone after the other leads up to the snow.
                        Cut("M -1000 215 L 330 70 L 470 -90 L 680 -420 L 850 -160 L 1000 0 L 1000 620 L -1000 620 Z", 30, "#B9AFC4", "#8C8199"),
                        Cut("M 572 -250 L 680 -420 L 792 -250 L 735 -215 L 685 -270 L 630 -205 Z", 14, "#FFFFFF", "#DCE8F5"),
                    ],
                    at => [.. at.Take(4).Select((x, i) => AsOne(Friend("bear", x, Pose.Walk, .95f, 20 * i - 136).FacingRight().PutsOn("🧥", "🧣").Feels(i > 1 ? Feeling.Tired : Feeling.Proud).Floating(), i > 1 ? Sweat(x, 20 * i + 205, .87f) : null))],
                    Alive(new(Place.Mountains, Mood.Evening),
                        Friend("bear", 0, Pose.Stand, 1.4f, -430).Dressed(front: "towel round a neck").Behind(Pic("soft light", 0, 0, 0).Lit("#FF2A1A"), .1f, 1.1f).Feels(Feeling.Tired),
                        Sweat(0, 140, 1.35f))),
                Said("Boom! The sky is dark.", "The frogs are making room.", "If it thunders, go inside.", _ => -330, 180, (i, wide) => Umbrella(wide / 2, Strong[i]),
                    [
                        Ground(new(Place.Hills, Mood.Night | Mood.Rain)), Cut("M -620 110 Q -200 50 1000 30 L 1000 240 Q 100 190 -340 180 Z", 20, "#D6C2A2", "#A8937F"), Pic("scenery/open cottage", -480, 409, 1150), Pic("⛈️", 620, 270, 500),
                        Robot(-480, Pose.Beckon, .74f, -95).Floating(),
                    ],
                    _ => [AsOne(Oval(40, -112, 300, 40, "#10203C70"), Friend("fox", 40, Pose.Run, .95f, -112).Feels(Feeling.Scared).Floating())],
                    Alive(new(Place.LivingRoom, Mood.Night | Mood.Rain),
                        Pic("🛋️", -60, 127, 1200),
                        Friend("🐾🐸", -150, Pose.Sit, .6f, -90).Moves(-525, 45, .2f, .6f), Friend("🐾🐸", 50, Pose.Sit, .6f, -90).Moves(405, 45, .2f, .6f),
                        Robot(110, Pose.Sit, 1.15f, -312),
                        Friend("fox", -230, Pose.Sit, 1.15f, -312).Feels(Feeling.Happy))),
                Said("Achoo! Where is everybody's hat?", "Bear has caught his.", "If Mouse sneezes, hats fly.", _ => 318, -168, (i, wide) => Hat(wide / 2, Strong[i]),
                    [
                        Ground(new(Place.Meadow)), Friend("bear", 560, Pose.Cheer, .75f, -405).Feels(Feeling.Surprised), Friend("fox", -110, Pose.Head, .86f, -405).Feels(Feeling.Surprised),
                        Pic("🧢", -360, 0, 200).Turned(-20), Pic("👒", 225, -10, 210).Turned(18), Pic("🎩", 850, -20, 190).Turned(-24),
                    ],
                    _ => [Friend("mouse", -700, Pose.Sneeze, 1.1f, -405).FacingRight()],
                    Alive(new(Place.Meadow),
                        Friend("mouse", -640, Pose.Stand, 1.3f, -430).Feels(Feeling.Sneezes),
                        Friend("fox", -60, Pose.Cheer, 1.1f, -430).Feels(Feeling.Surprised),
                        Friend("bear", 600, Pose.Head, 1.2f, -430, wears: "🎩"),
                        Pic("🧢", -560, 60, 280).Moves(-330, 300, .1f, .6f).Turns(-24, .1f, .6f),
                        Pic("👒", -60, 200, 320).Moves(240, 370, .2f, .6f).Turns(20, .2f, .6f))))
            .Opens(("robot happy", "If I jump in a puddle … splash! What else happens?", Page(Place.Meadow,
                Oval(-330, -350, 1080, 170, "#BDEBFF", "#4FB0E3"),
                Pic("splash", -330, -240, 760).Floating(),
                Robot(-330, Pose.Jump, .95f, -250).Feels(Feeling.Laughs),
                Friend("owl", 480, Pose.Shrug, 1.25f, -430).Feels(Feeling.Surprised), Sweat(480, 40, 1.3f))));

        // Three drops on either side, none nearer to the middle than 150 * size, so that the face
        // stays free. Size stretches the distances and the drops together; the drops are 70, 86
        // and 102 wide in turn, before size is applied.
        static Node Sweat(float x, float y, float size) => AsOne(new (float X, float Y)[] { (-190, 60), (-220, -60), (190, 80), (225, -40), (150, 180), (-150, 170) }
            .Select((drop, i) => Pic("💧", x + drop.X * size, y + drop.Y * size, (70 + i % 3 * 16) * size)));

        // Only the width follows the word; the height is the same for each, so the row stays even.
        // In a path y grows downwards, unlike the places of nodes, so -92 is the top and 66 the
        // rim. The way back along the rim has four arcs, each half of half wide: for 100 they meet
        // at 50, 0 and -50.
        static Node Umbrella(float half, Color colour) =>
            Cut($"M {Point(-half, 66)} Q {Point(-half, -82)} 0 -92 Q {Point(half, -82)} {Point(half, 66)} Q {Point(half * .75f, 44)} {Point(half * .5f, 66)} Q {Point(half * .25f, 44)} 0 66 Q {Point(-half * .25f, 44)} {Point(-half * .5f, 66)} Q {Point(-half * .75f, 44)} {Point(-half, 66)} Z", 6, colour.Lighter(.62f), colour.Lighter(.4f));

        // The brim's -66 and the crown's 66 are the same height, as the oval is placed with y
        // upwards and the path is drawn with y downwards. The crown is 20 wider on each side at
        // the top than at the brim. Its lower corners lie at half - 35 on either side, so half
        // must be more than 35 or they would cross; the 76 added in Close sees to that, as it
        // makes half at least 38.
        static Node Hat(float half, Color colour) => AsOne(
            Oval(0, -66, half * 2, 72, colour.Lighter(.45f), colour.Lighter(.2f)),
            Cut($"M {Point(35 - half, 66)} L {Point(15 - half, -88)} Q 0 -118 {Point(half - 15, -88)} L {Point(half - 35, 66)} Q 0 84 {Point(35 - half, 66)} Z", 8, colour.Lighter(.55f), colour.Lighter(.32f)));
    }
}
