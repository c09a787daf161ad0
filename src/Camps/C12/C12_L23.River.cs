/*
 * Draws two parts of a lesson in code: a film in ten frames about a snail, a tortoise and a sloth,
 * and nine riddles, each with three half-hidden animals to choose from. By joins each tree of
 * drawn nodes to the model that runs it, C12_L23_V4 for the film and C12_L23_V8 for the riddles.
 * Both models go by index, so the order in which frames and riddles are written here is part of
 * their logic. The riddles' scene has to exist before the crew, since the crew is added to its
 * ship and then handed to the model.
 */
using static Kestova.Camps.OwnAnswersScenes;
using static Kestova.Camps.C12_L20;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The slowest race in the world, and riddles about the fastest one.
public sealed partial class C12_L23
{
    /// <summary>
    /// The snail goes to Friend, which takes a pose, and the other two go to Pic as single
    /// pictures. That is why the snail is turned with FacingRight and the tortoise with Mirrored.
    /// </summary>
    const string Sloth = "🦥", Tortoise = "🐢", Snail = "snail";

    /// <summary>
    /// C12_L23_V4 has Finish = 8, counted from zero, which is the frame "Here's the finish!". Put a
    /// frame in before it, or take one out, and that number must change too. The model notes
    /// World.Time when this frame begins and leads on 9.5 after it: if FinishPart comes at 7, it
    /// waits another 2.5.
    /// </summary>
    public Node V4() => By(new C12_L23_V4(), () => Film(
        ([("zarir happy", "Good afternoon! Three runners are on the starting line.")],
            View(Place.Park, 1.5f, Mood.Day, StartingLine(), Finish(240, -320, 790, "Start"), Friend("zarir", -690, Pose.Hold, 1.15f, -400, "🍌"), Hangs(-200, 580), Pic(Tortoise, 240, -200, 480).Mirrored(), Friend(Snail, 680, Pose.Stand, 1.3f, -400).FacingRight())),
        ([("zarir", "The snail is breathing in, and the sloth is … asleep.")],
            View(Place.Park, 2.2f, Mood.Day, StartingLine(), Friend(Snail, -450, Pose.Stand, 2.1f, -400).FacingRight().Grows(1.12f, .2f, 1.4f), Hangs(430, 800), Pic("💤", 800, 400, 200).Floating())),
        ([("zarir shouts", "Go! The horn sounds, and they're off!")],
            View(Place.Park, 1.8f, Mood.Day, Track(-100), Friend("zarir", -480, Pose.PlayTheTrumpet, 1.4f, -400).FacingRight().Sounds("fx:win", .1f),
                Friend(Snail, 330, Pose.Run, 1.5f, -400).FacingRight().Moves(390, -400, .1f, 5), Pic(Tortoise, 720, -170, 420).Mirrored().Moves(760, -170, .1f, 5))),
        ([("zarir surprised", "The snail is in front, by two centimetres!")],
            View(Place.Park, 2.6f, Mood.Day, Track(-700), Pic(Tortoise, -256, -10, 620).Mirrored().Floating(), Friend(Snail, 283, Pose.Run, 2, -260).FacingRight().Floating(), Ruler())),
        ([("zarir", "The tortoise stops. Somebody has lost a strawberry!")],
            View(Place.Garden, 2, Mood.Evening, Pic(Tortoise, -300, -80, 820).Mirrored(), Pic("🍓", 430, -230, 340), Near("ferns", -880, -400, 520))),
        ([("zarir surprised", "The sloth smiles. In his dream he's winning!")],
            View(Place.Park, 1.9f, Mood.Evening, Hangs(-330, 800), Views.Thinks("🏆", 480, 170, 700))),
        ([("zarir", "Most people cheer, and some people boo.")],
            View(Place.Street, 1.8f, Mood.Evening, Friend("mei", -690, Pose.Cheer, 1.2f, -410), Friend("panda", -290, Pose.Jump, 1.2f, -400), Friend("bear", 110, Pose.Cheer, 1.3f, -410),
                Friend("fox", 600, Pose.Stand, 1.3f, -410, "👎").Feels(Feeling.Angry))),
        ([("zarir", "It's midnight, and they're side by side. Shh!")],
            View(Place.Park, 1.7f, Mood.Night, Pic("soft light", 150, 0, 1500).Floating(), Friend("zarir", -720, Pose.Hush, 1.1f, -400).Wears(Clothes.Pyjamas), Hangs(-220, 620), Pic("turtle sleeps", 250, -210, 520).Mirrored(), Friend(Snail, 690, Pose.Sleep, 1.4f, -400), Pic("💤", 450, 180, 260).Floating())),
        ([("zarir surprised", "Here's the finish! And the first one is …")],
            View(Place.Street, 2, Mood.Day, Friend("zarir", -480, Pose.Head, 1.4f, -410).Wears(Clothes.Pyjamas), Finish(380, -400, 790))),
        ([("zarir laughs", "… a duck! She only wanted to cross the road.")],
            View(Place.Street, 1.5f, Mood.Day, new Confetti(), Crossing(220), Finish(220, -400, 860), Friend(Dyed("🦆", "#C08A55"), 200, Pose.Walk, 1.1f, -400).FacingRight(),
                Pic(Tortoise, -800, -250, 280).Mirrored(), Friend(Snail, -480, Pose.Cheer, 1.5f, -410).FacingRight()))));

    /// <summary>
    /// One centimetre is 300 units here. The marks stand at -900 + i * 300, so 0 is at -900, 3 at 0
    /// and 6 at 900. The red bar is 600 wide round x = 300 and so runs from mark 3 to mark 5, the
    /// two centimetres that the line speaks of. Change the line, and the bar must change with it.
    /// </summary>
    static Node Ruler() => AsOne([Box(0, -336, 1980, 160, 0, "#FFD65C", "#F2B33B"), Box(300, -268, 600, 24, 8, "#E5484D"),
        .. Enumerable.Range(0, 7).SelectMany(i => new[] { Flat("mark", -900 + i * 300, -280, 10, 50, "#2B3350", 0), Text($"{i}", 84, -900 + i * 300, -350, 120, weight: 800) })]);

    // A sloth starts from a bar, and he stays there.
    static Node Hangs(float x, float size) => AsOne(
        AsOne(new[] { -.42f, .42f }.Select(side => Box(x + side * size, -400 + size * .44f, 26, size * .88f, 12, "#E8E3F2", "#A9A3C4"))), Pic(Sloth, x, -400 + size * .48f, size).Floating());

    // White stripes lead over the road.
    static Node Crossing(float x) => AsOne(Flat("road", 0, -420, 1980, 260, "#6B7088", 0), AsOne(Enumerable.Range(0, 7).Select(i => Cut("M 0 0 H 80 L 50 210 H -40 Z", 4, Color.White).At(x - 400 + i * 135, -310))));

    // Wherever they are, the river flows behind them, and the ship lies in it.
    static Node Bank(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, zoom, hour, [Flat("water", 0, -140, 1960, 220, hour switch { Mood.Night => "#2C4F94", Mood.Evening => "#6C9BD8", _ => "#58B6EE" }, 0), .. with]);

    /// <summary>
    /// The local functions each build one hiding place and pass it to Hides, which draws the animal
    /// first and its cover second, so that the cover lies on top. Only the right animal of a riddle
    /// gets a "then", the picture of its story. For the other two Hides hands Spot copies of the
    /// same animal and cover, as the first ones already belong to the group beside them.
    /// </summary>
    public Node V8()
    {
        // Everybody hides, and something of him is still seen.
        static Node Hides(string name, float x, Node who, Node cover, Node? then = null) =>
            then is null ? Spot(name, x, -130, 440, 560, AsOne(who, cover), AsOne(who.Copy(), cover.Copy())) : Spot(name, x, -130, 440, 560, AsOne(who, cover), then);

        // Only feet are seen below it.
        static Node Behind(string name, Sprite who, float x, Color towel, Node? then = null, bool isWet = true)
        {
            var size = 520 * Tall(who.Name);
            // The towel hangs from y = 300, where the cord of the first riddle runs, down to the
            // hem. With Tall at 1, size is 520 and the hem lies at -400 + 218.4 = -181.6, so the
            // towel is 481.6 high round y = 59.2. The hem rises with the animal's size, and the
            // feet stay in view for small and tall ones alike.
            var hem = -400 + size * .42f;
            // The puddle belongs to the animal's group and so lies behind the feet, while the
            // drops or the sparkle lie over the towel. Wet is the default, and only the rat is
            // drawn dry, which is the clue to its riddle.
            return Hides(name, x, AsOne(isWet ? Oval(x, -395, 430, 80, "#8ED4FA", "#58B6EE") : AsOne(), Pic(who, x, -400 + size * .44f, size)),
                AsOne(Box(x, (300 + hem) / 2, 430, 300 - hem, 20, towel, towel.Darker(.12f)), Box(x, hem + 50, 430, 34, 0, Color.White), isWet ? AsOne(Pic("💧", x - 150, -310, 110).Floating(), Pic("💧", x + 150, -330, 130).Floating()) : Pic("✨", x + 150, -330, 130).Floating()), then);
        }

        // The sign is the clue that sets one animal apart, such as the cushions by the ox or the
        // ball by the dog. It is drawn behind the cover, and its place is given in the scene's own
        // coordinates, not from x: whoever moves the animal must move the sign and the cover as
        // well.
        static Node Over(string name, Sprite who, float x, Node cover, Node? then = null, Node? sign = null) =>
            Hides(name, x, AsOne(Pic(who, x, -80, 540 * Tall(who.Name)).Floating(), sign ?? AsOne()), cover, then);

        // All three animals of the ox's riddle sit in bushes, so the cover gives nothing away and
        // the cushions have to.
        static Node Bush(float x) => Near("bush", x, -270, 520);

        // Serves the tiger's riddle. The zebra there has stripes too, so the drops at 500 and 860,
        // on either side of the tiger at 690, decide it.
        static Node Tub(float x) => Near("flower tub", x, -270, 480);

        // A dry place. In the dog's riddle the ox and the monkey are behind stones, and only the
        // dog is in the waves.
        static Node Stone(float x) => Pic("🪨", x, -310, 470).Floating();

        // The oval reaches from y = -415 up to -165, and an animal from Over with Tall at 1 begins
        // at -350, so its lower part is under water. In the rabbit's riddle the wrong animals are
        // the ones in here.
        static Node Waves(float x) => AsOne(Oval(x, -290, 500, 250, "#7CCBF6", "#3F9BE0"), Pic("splash", x, -230, 460).Floating());

        // Seen from in front.
        static Node Sneaker(float x) => Group("sneaker", x, -320, 0, 0, Oval(0, 0, 210, 150, "#FF7485", "#D93A50"), Box(0, -54, 226, 44, 22, Color.White, "#DDE6F5"), Stroke("M -48 -34 L 48 -18 M -40 0 L 40 -14", 13, Color.White));

        static Node Snow(float x) => Pic("snowdrift", x, -270, 520).Floating();

        // In a tent, or behind a sheet on a line.
        static Node Shadow(string name, Sprite who, float x, bool isTent, Node? then = null) =>
            Hides(name, x, AsOne(Pic("soft light", x, -60, 700).Floating(), isTent ? AsOne(Box(x, -170, 430, 460, 16, "#FFE9A8", "#FFC766"), Cut("M 0 0 Q 60 150 244 250 Q 183 320 122 250 Q 61 320 0 250 Q -61 320 -122 250 Q -183 320 -244 250 Q -60 150 0 0 Z", 20, "#F0757E", "#C94558").At(x, 300)) : Box(x, -90, 440, 560, 16, "#FFFDF5", "#FFE9C4")), Pic(Silhouette(who, "#6B3F2A"), x, isTent ? -200 : -110, 410).Floating(), then);

        // The cat's picture is drawn smaller and a little higher than the others, and it is known
        // by its exact name: under another name it would get the size 600. The duvet is the cover,
        // so it comes last and lies over sleeper and bed.
        static Node Asleep(string name, Sprite who, float x, Color duvet, Node? then = null, Node? sign = null) =>
            Hides(name, x, AsOne(Box(x, -60, 430, 420, 50, "#D9A06C", "#A9704A"), (who.Name == "sleeping-cat" ? Pic(who, x, 20, 430) : Pic(who, x, -30, 600)).Floating(), sign ?? AsOne()), Duvet(x, -280, 450, 290, duvet), then);

        // The order is that of the answers to the first eight riddles, because ClickedRight takes
        // questionNum as the index into the crew made from this list. Move a riddle, and its
        // animal must move here too. The cat has no place in it, as she is the ninth answer and
        // lies in the hammock of FullShip.
        Sprite[] aboard = [Rat, Ox, Dragon, "🐇", "🐅", "🐕", "🐖", "🐍"];

        // Seen from near, with the cat's hammock between its masts.
        Node FullShip() => View(Place.Sea, 1.3f, Mood.Night,
            Flat("water", 0, -200, 1980, 700, "#2C4F94", 0), Pic("🌕", 800, 400, 210).Floating(),
            Pic("hammock", 0, 150, 1250).Floating(), Pic("sleeping-cat", 0, 270, 560).Floating(), Pic("💤", 330, 440, 180).Floating(),
            AsOne(aboard.Select((who, i) => Pic(who, 780 - i * 222, -260 + 130 * Tall(who.Name), 310 * Tall(who.Name)).Floating())),
            Cut("M -940 0 Q 0 50 940 0 Q 890 200 760 300 H -760 Q -890 200 -940 0 Z", 20, "#C9803F", "#84502B").At(0, -220),
            Stroke("M -925 0 Q 0 50 925 0", 34, "#E9B06C").At(0, -228), AsOne(aboard.Select((_, i) => Oval(700 - i * 200, -325, 76, 76, "#FFE27A", "#FFC13D").Edged(12, "#7A4A2B"))),
            Flat("water", 0, -490, 1980, 200, "#2C4F94", 0));

        // The answer has to be the name of one of the Spots on its page, letter for letter. Reply
        // and page change places on the way into QuestionPage, and the hint becomes Wrong, the
        // words for a mistake.
        static QuestionPage Riddle(string line, string answer, string reply, string hint, Node page) => new QuestionPage(line, answer, page, reply) { Wrong = hint }.CoveredByItsAnswer();
        var part = new C12_L23_V8();
        // Each riddle has its animals at x = -270, 210 and 690. They are 480 apart and a Spot is
        // 440 wide, which leaves 40 between neighbours. The first Spot begins at -490, and the
        // ship has the room to the left of it, round -770. The rabbit's page calls View and not
        // Bank, since it lays its own, much higher water.
        var scene = By(part, () => AskOnPages(Place.River, "owl",
            Riddle("I crossed the river without wet feet. Thank you for the taxi!", "rat", "My shoes are still clean!", "No. Look for dry feet.", Bank(Place.Meadow, 1.5f, Mood.Day,
                Cord("#8A5A3C", 12, new Vector2(-540, 300), new(1000, 300)),
                Behind("tiger", "🐅", -270, "#FF9EB8"),
                Behind("rat", Rat, 210, "#FFE27A", Bank(Place.Meadow, 1.6f, Mood.Day, Friend(Rat, 60, Pose.Hold, 3.1f, -340, "empty hands"), Sneaker(-110), Sneaker(170), Pic("✨", 480, -250, 260).Floating().Comes(.2f)), isWet: false),
                Behind("horse", Horse, 690, "#9FD4FF"))),
            Riddle("I'm strong and slow, and somebody thought that my ears were a sofa.", "ox", "Nobody has paid for the seat.", "No. I have horns.", Bank(Place.Farm, 1.5f, Mood.Evening,
                Over("snake", "🐍", -270, Bush(-270)), Over("rabbit", "🐇", 210, Bush(210)),
                Over("ox", Ox, 690, Bush(690), Bank(Place.Farm, 1.7f, Mood.Evening, Pic("🛋️", -10, 322, 500).Floating(), Pic("rooster sits", -100, 335, 240).Floating(), Pic("rabbit sits", 80, 335, 240).Floating(), Pic(Ox, 60, -138, 680)), AsOne(Pic("cushion", 430, 45, 170).Floating(), Pic("cushion", 745, 80, 170).Floating())))),
            Riddle("I have scales and pink wings, and I stopped to help a village.", "dragon", "They gave me soup. It was hot!", "No. I have wings.", Bank(Place.Mountains, 1.4f, Mood.Night,
                Shadow("dragon", Dragon, -270, true, Bank(Place.Mountains, 1.6f, Mood.Evening, Friend(Dragon, 100, Pose.Hold, 1.9f, -400, "soup"))),
                Shadow("pig", "🐖", 210, true), Shadow("dog", "🐕", 690, true))),
            Riddle("I jumped from stone to stone, and then a log took me.", "rabbit", "I never learned to steer it.", "No. I have long ears.", View(Place.Forest, 1.5f, Mood.Evening,
                Flat("water", 0, -250, 1980, 700, "#5A93D8", 0),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic("🪨", -890 + i * 165, -340 + i % 2 * 40, 190).Floating())),
                Over("rabbit", "rabbit jumps", -270, AsOne(Box(-270, -230, 470, 180, 90, "#A9703F", "#7A4A2B"), Oval(-80, -230, 130, 180, "#E0A86E")),
                    View(Place.Forest, 1.8f, Mood.Day, Deep(-90),
                        Group("log", -60, 0, 0, 0, Box(0, -210, 900, 210, 100, "#A9703F", "#7A4A2B"), Oval(430, -210, 160, 210, "#E0A86E"),
                            Oval(430, -210, 90, 120, "#C98A52").Turns(180, .2f, 1.8f),
                            Pic("🐇", -20, 180, 700).Mirrored().Floating().Wobbles(5, .3f).Wobbles(5, 1.1f)).Moves(120, 0, .2f, 1.8f),
                        Deep(-210), Ripples(20, -264))),
                Over("ox", Ox, 210, Waves(210)), Over("tiger", "🐅", 690, Waves(690)))),
            Riddle("I have stripes, and I shook myself until the emperor was wet.", "tiger", "He needed a shower.", "No. I'm a very big cat, and I'm wet.", Bank(Place.Castle, 1.5f, Mood.Day,
                Over("zebra", "🦓", -270, Tub(-270)), Over("monkey", "🐒", 210, Tub(210)),
                Over("tiger", "🐅", 690, Tub(690), Bank(Place.Castle, 1.7f, Mood.Day, Friend("🐅", -260, Pose.Cheer, 1.8f, -400).Trembles(), Pic("💦", 230, 230, 420).Mirrored().Floating(), King(600, Pose.Cry, 1.3f, -400)),
                    AsOne(Pic("💦", 500, 230, 200).Floating(), Pic("💦", 860, 230, 200).Mirrored().Floating())))),
            Riddle("I played in the water and forgot that it was a race.", "dog", "Splash! What race?", "No. I'm wet, and I have a ball.", Bank(Place.Beach, 1.6f, Mood.Evening,
                Over("dog", "🐕", -270, Waves(-270), View(Place.Sea, 1.5f, Mood.Day, AsOne(Pic("🌊", 60, -130, 1000).Floating(), Cut("M -330 0 Q 0 60 360 -60 Q 40 130 -330 0 Z", 16, "#FF6B6B", "#C93A4A").At(0, 150), Pic("🐕", 0, 330, 480).Floating()).Wobbles(5, .2f).Wobbles(5, 1), Deep(-330)),
                    AsOne(Pic("🏐", -375, 140, 150).Floating(), Pic("💦", -170, 140, 150).Mirrored().Floating())),
                Over("ox", Ox, 210, Stone(210)), Over("monkey", "🐒", 690, Stone(690)))),
            Riddle("I came twelfth with sauce on my nose.", "pig", "It was worth it.", "No. Look at my nose!", Bank(Place.Park, 1.5f, Mood.Snow,
                Over("monkey", "🐒", -270, Snow(-270)), Over("tiger", "🐅", 210, Snow(210)),
                Over("pig", "🐖", 690, AsOne(Snow(690), Pic("plain-bowl", 490, -290, 200).Floating()), Bank(Place.Park, 1.6f, Mood.Evening,
                    [Friend("🐖", 60, Pose.Cheer, 1.8f, -400), Pic("🍜", 640, -250, 360)]),
                    AsOne(Oval(545, -40, 84, 34, "#8A4B22"), Stroke("M 530 40 Q 500 80 535 110 Q 560 140 530 170", 13, "#FFE29A"))))),
            Riddle("I came sixth, and I didn't use my feet. I have none.", "snake", "The horse brought me, and he never noticed.", "No. I'm long and thin.", Bank(Place.Hills, 1.7f, Mood.Evening,
                Cord("#8A5A3C", 12, new Vector2(-540, 184), new(1000, 184)),
                Shadow("dog", "🐕", -270, false), Shadow("snake", "🐍", 210, false, Bank(Place.Hills, 1.6f, Mood.Day, Pic("horse jumps", 130, 60, 1050).Floating().Bobs(0, 40, .2f).Bobs(0, 40, .9f), Pic("🐍", -170, 40, 280).Floating().Bobs(0, 40, .2f).Bobs(0, 40, .9f))), Shadow("cockerel", "🐓", 690, false))),
            Riddle("I was asleep, and I don't want to talk about it.", "cat", "Good night.", "No. Shh! Can you hear me snore?", Bank(Place.Garden, 1.5f, Mood.Night,
                Asleep("monkey", "monkey gasps", -270, "#FF9EB8", sign: Pic("⏰", -400, 215, 150).Floating()),
                Asleep("cat", "sleeping-cat", 210, "#7FB8FF", FullShip(), Pic("💤", 350, 230, 190).Floating()),
                Asleep("pig", "pig gasps", 690, "#8FD06A"))))).WithShip("🏮", x: -770, y: -10, size: 480);
        // Whoever is found goes aboard, on the upper or the lower deck.
        var decks = new[] { 1, 0 }.Select(up => scene["ship"][0].Add(Group("deck", 0, up * 88 - 5, 0, 0, up == 1 ? Box(0, -42, 350, 16, 8, "#C98A52", "#8A5A3C") : AsOne()))).Reverse().ToArray();
        // The decks are made upper first and then reversed, so decks[0] is the lower one and takes
        // the even numbers. Each pair shares a column, as i / 2 drops the remainder: 0 stands at x
        // = 132 below, 1 at 120 above, 2 at 48 below and 7 at -132 above, all over a plank 350
        // wide. The array matters, for Add runs inside Select, and a lazy sequence would add the
        // animals again each time it was read.
        part.crew = [.. aboard.Select((who, i) => decks[i % 2].Add(Later(Pic(who, 132 - i / 2 * 84 - i % 2 * 12, 0, 112 * Tall(who.Name)).Floating())))];
        return scene;
    }
}
