/*
 * Builds the games that follow the story, from V3 to V8, each public method giving back one
 * complete activity. Most scenes come in two states, one that waits and one that plays when the
 * right thing is found, and both are built beforehand with the same places and sizes. Answers are
 * matched by name: the word given to Spot, Playing, Animal or Boards has to be the word that the
 * question asks for. Player, WideNet, HighHoop, Ice and Green draw the courts for several games,
 * while V6 has its own Player and Ice. Times in the animations are chained by hand, so a later
 * step starts when an earlier one ends.
 */
namespace Kestova.Camps;

// Whatever is found is played at once.
public sealed partial class C5_L04
{
    /// <summary>A player in the middle of a court, who waits with everything that the game needs. When found, the game begins, and goes wrong.</summary>
    static Node Player(string sport, float x, string who)
    {
        // Keeps who and x the same in both states, so the player changes pose without jumping
        // aside. The lift is added to Feet: with 90 at table tennis the feet are at Feet + 90,
        // below the table top at Feet + 130, and since the table is drawn later it hides them.
        Node Is(Pose pose, Sprite? holds = null, float size = 1, float up = 0) => Friend(who, x, pose, size, Feet + up, holds);
        // Each arm gives a pair, first the waiting picture and then the game going wrong, with the
        // court repeated in both. Badminton is the arm for whatever isn't named above it, so a new
        // sport needs its own arm. There the shuttlecock reaches x + 100, 400 at .6 (.1 + .5),
        // leaves at .7, and in the same moment the bird comes at the same place.
        var (waits, plays) = sport switch
        {
            "table tennis" => (
                AsOne(Is(Pose.Hold, Bat, 1, 90), Green(x, Feet - 20, 400, 150), TennisBall(x - 110, Feet + 175, 56)),
                // It looks like a fly.
                AsOne(Is(Pose.Eat, "little white ball", 1, 90).Feels(Feeling.Yummy), Green(x, Feet - 20, 400, 150))),
            "skating" => (
                AsOne(Ice(x), Is(Pose.Skate, size: 1.05f)),
                AsOne(Ice(x), Is(Pose.Fall, size: 1.05f).Feels(Feeling.Laughs), Pic("💫", x, 260, 230).Comes(.4f))),
            "basketball" => (
                AsOne(HighHoop(x, 300), Is(Pose.Hold, "🏀", .95f)),
                AsOne(HighHoop(x, 300), Is(Pose.Cheer, size: .95f, up: 60).Feels(Feeling.Surprised), Pic("🏀", x, -230, 380).Bobs(0, 60, .1f, .3f).Sounds("fx:bounce", .3f))),
            "volleyball" => (
                AsOne(WideNet(x), Is(Pose.Hold, "🏐")),
                AsOne(WideNet(x), Is(Pose.Cheer).Feels(Feeling.Surprised), Pic("🏐", x, 330, 200).Bobs(0, 110, .1f, .3f).Leaves(.8f), Pic("💥", x, 330, 300).Comes(.8f).Leaves(1.5f))),
            _ => (
                AsOne(Is(Pose.Hold, Racket), Pic("shuttlecock", x - 130, 260, 150).Turned(140)),
                AsOne(Is(Pose.Jump, Racket), Pic("shuttlecock", x - 130, 260, 150).Turned(140).Moves(x + 100, 400, .1f, .5f).Leaves(.7f), Pic("🐦", x + 100, 400, 200).Comes(.7f))),
        };
        // The sport is the name of the spot, not the player, so a question about a player is
        // answered with "table tennis" and not with "🐒". The field is 500 wide for every game; in
        // V8 the nearest two players are 600 apart, which leaves 100 between them.
        return Spot(sport, x, -60, 500, 700, waits, plays);
    }

    // A net from one side of the court to the other.
    static Node WideNet(float x) => AsOne(
    [
        .. Enumerable.Range(0, 4).Select(i => Flat("cord", x, 40 - i * 55, 470, 7, Color.White, 0)), .. SideBySide(7, 66).Select(at => Flat("cord", x + at, -40, 7, 170, Color.White, 0)),
        Flat("edge", x, 50, 480, 20, "#FF8A3D", 8), Flat("post", x - 240, -165, 22, 470, "#A9704A", 8), Flat("post", x + 240, -165, 22, 470, "#A9704A", 8),
    ]);

    // A basket, seen from the front.
    static Node HighHoop(float x, float ring) => AsOne(
        Flat("post", x, (Feet + ring) / 2, 26, ring - Feet, "#8D97AB", 8),
        Box(x, ring + 50, 260, 170, 14, "#FFFFFF", "#D5E1F0"), Box(x, ring + 40, 110, 80, 8, Color.Clear).Edged(9, "#FF8A3D"),
        Stroke("M -70 0 L -46 96 L 46 95 L 70 0 M -36 0 L -20 96 M 36 0 L 20 96 M -58 46 L 58 47", 7, Color.White).At(x, ring - 20),
        Oval(x, ring - 20, 160, 34, Color.Clear).Edged(12, "#FF6B4A"));

    /// <summary>
    /// The middle of the oval is at Feet, so someone who stands at Feet has ice before and behind
    /// him. The usual width of 460 stays inside the 500 of a player's spot; scenes with a whole
    /// lake give their own width.
    /// </summary>
    static Node Ice(float x, float wide = 460) => Oval(x, Feet, wide, 110, "#DDF6FF", "#93D4F5").Edged(10, Color.White);

    public Node V3()
    {
        // Who may be meant stands in the light.
        static Node Lit((string Sport, string Who) plays, float x)
        {
            // The whole spot comes back from Player, so the light added below belongs to it and
            // can be found there by ShowQuizItem.
            var player = Player(plays.Sport, x, plays.Who);
            // The name "hi" is what C5_L04_V3 looks for, so the two must stay the same. The place
            // counts from the middle of the spot, which is at x, -60: 0 keeps the light under the
            // player, and Feet + 60 takes the -60 back so that it lies on the ground at Feet.
            // Index 0 puts it behind the player, and as it isn't touchable, it doesn't take the
            // tap from him.
            player.Add(Later(Group("hi", 0, Feet + 60, 580, 150, new Shape { Color = "#FFF8C890", Oval = true, Touchable = false }, new PopUp())), 0);
            return player;
        }
        // Zip gives the pairs their places from left to right and calls Lit for each. The order of
        // the pairs is therefore also the order in which the things are counted for the light. The
        // sport asked for must be among the pairs, or no spot has the right name.
        static QuestionPage Which(string line, string sport, string reply, Backdrop place, params (string, string)[] there) =>
            new(line, sport, View(place, 1.2f, 0, 20, there.Zip(SideBySide(there.Length, 620), Lit)), reply);
        // Of the last three questions each has somebody who can't be meant.
        int[] lit = [0, 1, 2, 3, 4, 5, 6, 8, 9, 11, 12, 13];
        // Things are counted through all pages, three on each, so i / 3 is the page of thing i.
        // The questions on the pages come after as many as there are Words: thing 8 gives
        // Words.Length + 2 and lights up in the third page's question. Left out are 7, 10 and 14,
        // which are the duck, the bear and the fox. With another number of players on a page, or
        // another order, both the list and the division by 3 have to change.
        var part = new C5_L04_V3
        {
            isQuizItemsContinue = false,
            needRepeatQuizQuestion = true,
            highlightIdxList = [.. lit.Select(i => $"{Words.Length + i / 3},{i}")],
        }.Then("Which sport is it? Look and listen.");
        // Each reply tells what goes wrong in the playing state of the right player, so the frog
        // eats the ball and the hedgehog bursts it; whoever changes a player must look at the
        // reply and at the "he" or "she" of the question too. The scenes in LooksFirst give the
        // hints that the questions use later: a small ball, feathers, a white ball, special shoes.
        return AskOnPages(part, Place.Playground, "grandpa",
            Which("He has a table and a small ball.", "table tennis", "Frog, that isn't a fly! That's table tennis.", new(Place.Garden), ("volleyball", "panda"), ("badminton", "🐔"), ("table tennis", "🐸")),
            Which("She has special shoes, and she is on the ice.", "skating", "Whoops! Grandma is skating on her tummy.", new(Place.Park), ("badminton", "rabbit"), ("skating", "grandma"), ("basketball", "🐧")),
            Which("The ball is big and orange.", "basketball", "Oh no! Mouse is under the basketball!", new(Place.SchoolYard), ("basketball", "mouse"), ("table tennis", "duck"), ("volleyball", "pip")),
            Which("The ball is white, and he plays with his hands.", "volleyball", "Pop! No volleyball for hedgehogs.", new(Place.Beach), ("badminton", "mei"), ("basketball", "bear"), ("volleyball", "🦔")),
            Which("The little ball has feathers.", "badminton", "Oh, that's a real bird! Sorry! And this is badminton.", new(Place.Park, Mood.Evening), ("badminton", "owl"), ("volleyball", "🐘"), ("skating", "fox")))
            .LooksFirst(
                ([("bear", "Let's play basketball! I have the ball.")], View(Place.SchoolYard, 1.6f, 0, 40,
                    Friend("bear", 0, Pose.PointUp, 1.3f, -440).Feels(Feeling.Proud), Pic("🏀", -160, 360, 230).Turns(360, .1f, 2.5f))),
                ([("mouse", "Let's play table tennis! I have a small ball.")], View(Place.Room, 2, 0, 60,
                    Friend("mouse", 0, Pose.Hold, 1.5f, -430, Bat).FacingRight().Feels(Feeling.Happy), Green(300, -700, 2000, 420), TennisBall(300, -230, 90).Bobs(0, 200, .2f).Bobs(0, 160, 1).Bobs(0, 120, 1.8f))),
                ([("rabbit", "Let's play badminton! My little ball has feathers.")], View(Place.Hills, 1.5f, 100, 0,
                    Friend("rabbit", -230, Pose.Jump, 1.25f, -380, Racket).FacingRight(), Pic("shuttlecock", 330, 200, 330).Turned(-50).Moves(640, 380, .3f, 1.6f))),
                ([("panda", "Let's play volleyball! I have a white ball.")], View(Place.Beach, 1.4f, -100, 40,
                    Friend("panda", -100, Pose.Hold, 1.55f, -500, "🏐").Feels(Feeling.Happy), Mesh(560, -420, 640))),
                ([("mei", "Let's go skating! I have special shoes.")], View(Place.Snow, 1.3f, 0, 60,
                    Ice(0, 1700), Friend("mei", -360, Pose.Skate, 1.4f, -390).Moves(260, -390, .3f, 1.8f))),
                ([("fox", "Goal! Now I have the ball.")], View(Place.Meadow, 1.4f, 0, 40,
                    Pic("🥅", 0, -60, 900), Friend("fox", 0, Pose.Catch, 1.2f, -420, "⚽"))));
    }

    // He thinks that everything on a table can be eaten.
    public Node V4() => TalkInPictures(OutAgain(),
        ("mouse", "Bear, do you like table tennis?", SheAsks()),
        ("bear", "I like the table. Is there a cake on it?", UnderTheTable()),
        ("mouse", "No, there isn't. There is a little white ball.", ALittleBall()),
        ("bear", "Oh! Is it an egg? Mmm …", AnEgg()),
        ("mouse", "It isn't an egg! Where is my ball now?", NoBall()),
        ("bear", "In my mouth. It isn't a good egg.", InHisMouth()));

    /// <summary>
    /// The table is 800 wide and reaches from -400 to 400, so both players at 640 stand beside it
    /// and neither is covered.
    /// </summary>
    static Node SheAsks() => View(Place.Garden, 1.2f, 0, 20,
        Friend("mouse", -640, Pose.Hold, 1.2f, -420, Bat).FacingRight(), Green(0, -420, 800, 260), Friend("bear", 640, Pose.Think, 1.25f, -430).Feels(Feeling.Hungry));

    /// <summary>
    /// Bear and table have the same foot line, but the table comes later in the list, so he looks
    /// out from behind it.
    /// </summary>
    static Node UnderTheTable() => View(Place.Garden, 1.7f, -200, 60,
        Friend("bear", 60, Pose.Eyes, 1.7f, -560).Feels(Feeling.Hungry), Green(60, -560, 1500, 300),
        Thinks("🍰", -560, 300));

    /// <summary>
    /// Mouse stands on the table: its top is at -640 + 400 = -240, and her feet are at -250. The
    /// ball, 110 high around -195, rests at -250 too. Here the table must come first, or it would
    /// cover them both.
    /// </summary>
    static Node ALittleBall() => View(Place.Garden, 1.9f, 200, 60,
        Green(500, -640, 1800, 400), Friend("mouse", -160, Pose.Point, 1.3f, -250).FacingRight(), TennisBall(230, -195, 110).Bobs(0, 120, .3f).Bobs(0, 90, 1));

    /// <summary>
    /// The ball is what Bear holds, so the eating pose brings it to his mouth and it needs no place
    /// of its own.
    /// </summary>
    static Node AnEgg() => View(Place.Garden, 1.8f, -100, 60,
        Friend("bear", 0, Pose.Eat, 1.75f, -700, "little white ball").Feels(Feeling.Yummy));

    /// <summary>
    /// No ball is drawn, as Bear is chewing it. Mouse is on the table top again, at -250 with the
    /// top at -240, while Bear stands on the ground beside it.
    /// </summary>
    static Node NoBall() => View(Place.Garden, 1.7f, 100, 60,
        Friend("bear", 620, Pose.Stand, 1.5f, -640).Feels(Feeling.Chews), Green(-160, -640, 1300, 400), Friend("mouse", -160, Pose.Shrug, 1.25f, -250).Feels(Feeling.Angry));

    /// <summary>
    /// The ball is a picture of its own and isn't tied to Bear. Its place fits his mouth only at
    /// this size and foot line, so it has to be moved when he is.
    /// </summary>
    static Node InHisMouth() => View(Place.Garden, 2, 0, 60,
        Friend("bear", 0, Pose.Shrug, 1.9f, -820).Feels(Feeling.Surprised), Pic("little white ball", -115, -138, 110));

    /// <summary>
    /// The ball flies from Bear's side to Mouse's: the first move ends at .1 + .5 = .6, just when
    /// the second begins, so it doesn't stop over the table.
    /// </summary>
    static Node OutAgain() => View(Place.Garden, 1.3f, 0, 20,
        Friend("bear", 560, Pose.Shout, 1.3f, -430), Green(0, -420, 760, 240),
        TennisBall(420, 60, 80).Moves(-200, 200, .1f, .5f).Moves(-560, 330, .6f, .4f),
        Friend("mouse", -600, Pose.Jump, 1.1f, -390, Bat).FacingRight());

    // Two or three things for each game, and somebody comes with each of them.
    public Node V5()
    {
        // The field to tap is 290 wide and high and the picture in it 215, so a tap close beside a
        // thing still counts.
        const float size = .72f, thing = 290, lies = 215;
        // Here y is the ground under the thing, not its middle. Half of each height is added, so
        // the picture and the field both stand on y, and a friend placed at y stands on the same
        // ground. Things of one game share one name, which is how two of them can be right for one
        // question.
        static Node Thing(string game, Sprite look, float x, float y, params IEnumerable<IPiece?> plays) => Playing(game, x, y + thing / 2, thing, thing, Pic(look, x, y + lies / 2, lies), plays);
        // Two throws with a rest between: the first lasts from .1 to .4, the second begins at .8.
        static Node Up(Sprite ball, float x, float y) => Pic(ball, x, y + 440, 130).Bobs(0, 40, .1f, .3f).Bobs(0, 40, .8f, .3f);
        static Node Thrown(float x, float y, string who) => Thing("basketball", "🏀", x, y, Friend(who, x, Pose.Cheer, size, y), Up("🏀", x, y));
        static Node Served(float x, float y, string who) => Thing("volleyball", "🏐", x, y, Friend(who, x, Pose.Cheer, size, y), Up("🏐", x, y));
        // The racket that lay on the ground is now in the player's hand, as the friend is drawn
        // holding one.
        static Node Played(float x, float y, string who) =>
            Thing("badminton", Racket, x, y, Friend(who, x, Pose.Hold, size, y, Racket), Pic("shuttlecock", x + 170, y + 330, 140).Turned(150).Bobs(0, 60, .1f, .5f).Bobs(0, 60, 1.1f, .5f));
        // Glides 90 to the left until .7 and is back at x by 1.6, so the skater ends where the
        // skates were.
        static Node Slides(float x, float y, string who) => Thing("skating", "⛸️", x, y, Friend(who, x, Pose.Skate, size, y).Moves(x - 90, y, .1f, .6f).Moves(x, y, .8f, .8f));
        // Each game has its own ground, and one ball always lies on the wrong one.
        static Node Ground(float x, float y, Color color, Color far) => Oval(x, y, 900, 190, far, color).Edged(12, Color.White.Fade(.8f));
        // Each game is here exactly twice, as the questions say "both". Neighbours in a row are at
        // least 395 apart and the rows 390, so the fields of 290 never overlap. A thing's ground
        // is no sure hint: Rabbit's racket lies on the sand, Bear's basketball on the green and
        // Pip's volleyball on the basketball court. If a thing moves, check that this still holds.
        Node[] things =
        [
            Served(-740, 20, "panda"), Played(-345, 20, "rabbit"), Thrown(115, 20, "bear"), Played(570, 20, "🐔"),
            Thrown(-570, -370, "fox"), Served(-115, -370, "pip"), Slides(345, -370, "owl"), Slides(790, -370, "mei"),
        ];
        // The cards are made from the things themselves, in the same order and with the same
        // names, so card and thing with the same index belong together. Add or remove things only
        // in the array above. The second word in each Ask has to be one of the names given by
        // Thing.
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems =
            [
                Ask("Let's play basketball! Find both basketballs.", "basketball"),
                Ask("Over the net! Find both volleyballs.", "volleyball"),
                Ask("Let's play badminton! Find both rackets.", "badminton"),
                Ask("Let's go skating! Find all the skates.", "skating"),
            ],
        };
        // Grounds come first, then nets and hoop, and the things last, so that no net covers them.
        // Nets and hoop are built around 0 and only then made smaller and moved; built at their
        // final x, that x would be scaled as well.
        return On(Place.Meadow, Scene(part,
            [HighGround.Grass(330), Ground(-567, 30, "#F2D08A", "#FFE9B8"), Ground(342, 30, "#7CC96B", "#A5E08F"), Ground(-342, -355, "#E58A5C", "#F7AE84"), Ground(567, -355, "#93D4F5", "#DDF6FF"), AsOne(new LiesThereAgain()),
                AsOne(WideNet(0)).Sized(.8f).At(-567, 340), AsOne(WideNet(0)).Sized(.8f).At(342, 340), AsOne(HighHoop(0, 240)).Sized(.5f).At(-342, -165), .. things]));
    }

    // Five games that can't begin yet. A word is enough, and then there are two sides.
    public Node V6()
    {
        // This game has a foot line of its own, higher or lower than Feet doesn't matter, as long
        // as both states of a page use it and nobody jumps when the word is found.
        const float feet = -215;
        // Inside V6 this takes the place of the class's Player, and its arguments differ: first
        // who, then x and the pose, and no sport.
        static Node Player(string who, float x, Pose pose, float size = 1.05f, Sprite? holds = null) => Friend(who, x, pose, size, feet, holds);
        // Also hides the class's Ice. Its middle is 10 below the feet and it is 130 high, so the
        // ice reaches 55 above the foot line and the skaters stand well on it.
        static Node Ice() => Oval(0, feet - 10, 1500, 130, "#DDF6FF", "#93D4F5").Edged(10, Color.White);
        static Node Tree() => Near("oak", 430, 130, 900);
        // Each page has the place, the missing word, the line, the reply and then the scene before
        // and after. The second scene draws the whole setting again, so the net, table or tree
        // must have the same numbers in both. With the crabs the ball passes over the net at .5,
        // arrives at 480, 290 at .8 and leaves, and the bang comes there at .8. Pip is drawn
        // before the hoop, so that he sits in it and not in front of it.
        return Wanted.OnPages(
            (new(Place.Beach), "volleyball", "The crabs have a net. Where's the ball?", "Pop! Crabs have sharp claws.",
                AsOne(Player("🦀", -400, Pose.Eyes), Mesh(60, feet, 560), Player("🦀", 480, Pose.Shrug)),
                AsOne(Player("🦀", -400, Pose.Cheer), Mesh(60, feet, 560), Player("🦀", 480, Pose.Cheer).Feels(Feeling.Surprised),
                    Pic("🏐", -400, 330, 200).Moves(60, 430, .1f, .4f).Moves(480, 290, .5f, .3f).Leaves(.8f), Pic("💥", 480, 290, 300).Comes(.8f))),
            (new(Place.Kitchen), "table tennis", "Zarir is looking for two small bats.", "Ping, pong! Zarir, that's a pan!",
                AsOne(Player("zarir", -560, Pose.Eyes, 1.15f), Player("dad", 560, Pose.Shrug, 1), Table(0, feet, 620, 200, "#57C568"), Flat("net", 0, feet + 230, 16, 70, Color.White, 8)),
                AsOne(Player("zarir", -560, Pose.Hold, 1.15f, "🍳").FacingRight().Feels(Feeling.Proud), Player("dad", 560, Pose.Laugh, 1),
                    Table(0, feet, 620, 200, "#57C568"), Flat("net", 0, feet + 230, 16, 70, Color.White, 8), PingPong(0, feet + 260, 260))),
            (new(Place.Snow), "skating", "Grandpa has new shoes for the ice.", "Whee! Grandpa can't stop.",
                AsOne(Ice(), Player("grandpa", -330, Pose.Hold, holds: "⛸️").Feels(Feeling.Proud), Player("🐧", 430, Pose.Clap, 1)),
                AsOne(Ice(), Player("grandpa", -560, Pose.Skate).Moves(60, feet, .1f, .9f), Player("🐧", 430, Pose.Jump, 1).Feels(Feeling.Surprised))),
            (new(Place.Park, Mood.Evening), "badminton", "Dad is looking for a ball with feathers.", "That's a hen, Dad! And she is angry.",
                AsOne(Tree(), Player("dad", -330, Pose.Eyes, .9f)),
                AsOne(Tree(), Player("dad", -430, Pose.Shrug, .9f, Racket).Feels(Feeling.Surprised), Friend("🐔", 130, Pose.Shout, .9f, feet).Feels(Feeling.Angry).Comes(.1f))),
            (new(Place.Playground), "basketball", "The hoop is high, and Pip is small.", "Up and in! And Pip, too!",
                AsOne(Hoop(330, 260, 1.4f, feet), Player("pip", -230, Pose.PointUp, 1.1f)),
                AsOne(Friend("pip", 330, Pose.Cheer, .75f, 190).Floating().Meant().Feels(Feeling.Laughs), Hoop(330, 260, 1.4f, feet), Pic("🏀", -230, 300, 230).Moves(-230, feet + 115, .1f, .4f).Sounds("fx:bounce", .5f))));
    }

    // A word is read, and the game begins. Nobody plays it well.
    public Node V7()
    {
        // Beside them lies what one needs for each of the words.
        static Node Gear(params Sprite[] things) => AsOne(things.Select((thing, i) => Pic(thing, -370 + i * 210, -310, 210)));
        // These scenes are kept in variables because each is used twice: it stands in the view,
        // and Instead has to point to that very node, not to one that only looks the same. The
        // things beside them show all three words on the boards, so the picture alone doesn't tell
        // the answer; for Snail the goal itself is in the view.
        Node monkey = AsOne(Friend("🐒", -620, Pose.Think, 1.1f, Feet).FacingRight(), Friend("grandma", 330, Pose.Think, 1, Feet), Pic("🏀", -380, -310, 190), Green(-150, Feet, 250, 120), Pic(Bat, -205, Feet + 185, 120), Pic(Bat, -95, Feet + 185, 120), Pic(Racket, 90, -310, 200)),
            jun = AsOne(Friend("jun", -620, Pose.Think, 1.25f, -430), Gear("🏐", "⛸️", Racket)),
            mum = AsOne(Friend("mum", -620, Pose.Stand, 1.2f, -430), Gear("🏐", "⚽", "🏀")),
            snail = AsOne(Friend("🐌", -100, Pose.Stand, 1, -410).Feels(Feeling.Bored), Green(-740, Feet, 300, 130), Pic(Racket, 400, -310, 230)),
            penguin = AsOne(Friend("🐧", -660, Pose.Think, 1.1f, -430), Gear("⚽", "🏀", "🏐")),
            snowman = Pic("⛄", -520, Feet + 340, 700);
        // The word in brackets, the answer after the line and the first word given to Boards must
        // be the same, and it must be among the three choices. What follows the choices is the
        // scene that plays, beginning with the Instead for the waiting one. Hoop, goal and ice
        // stand outside it and stay. In the first page the ball is with Grandma at the start, on
        // the table at .4 and at the monkey's head at .7, when the bang comes.
        return AskOnPages(Place.SchoolYard, "grandpa",
            new("Two bats, one table, one little ball! Who likes [table tennis]?", "table tennis", View(Place.SchoolYard, 1.3f, 0, 40,
                [monkey, .. Boards("table tennis", ["basketball", "table tennis", "badminton"],
                    new Instead { of = monkey }, Green(-130, Feet, 560, 220), Friend("grandma", 230, Pose.Hold, 1.05f, Feet, Bat), Friend("🐒", -480, Pose.Head, 1.15f, Feet).FacingRight().Feels(Feeling.Surprised),
                    TennisBall(200, -60).Moves(-130, -110, .1f, .3f).Moves(-480, 130, .4f, .3f).Moves(-560, 300, .7f, .4f), Pic("💥", -480, 170, 170).Comes(.7f).Leaves(1.4f))]), "Table tennis with Grandma is fast. Ping, pong, ouch!"),
            new("Jun is alone with his racket. Who wants to play [badminton]?", "badminton", View(Place.Park, 1.4f, 100, 40,
                [jun, .. Boards("badminton", ["badminton", "volleyball", "skating"],
                    new Instead { of = jun }, Friend("jun", -160, Pose.Shrug, 1.25f, -430).Feels(Feeling.Surprised),
                    Friend("🐕", -640, Pose.Run, 1.15f, -420, Racket).Comes(.3f), Pic("💨", -300, -330, 200).Comes(.5f))]), "The dog loves badminton. Now he has the racket!"),
            new("Up with your hands, and over the net! Mum loves [volleyball].", "volleyball", View(Place.Beach, 1.3f, -100, 40,
                [mum, .. Boards("volleyball", ["basketball", "football", "volleyball"],
                    new Instead { of = mum }, Mesh(-60, Feet, 560), Friend("mum", -460, Pose.Cheer, 1.05f, -430).FacingRight(), Friend("octopus", 240, Pose.Cheer, 1, -400).Comes(.1f),
                    Pic("🏐", -430, 350, 180).Moves(-60, 420, .2f, .4f).Moves(240, 170, .6f, .4f).Moves(-60, 420, 1.1f, .4f).Moves(-430, 350, 1.5f, .4f))]), "Volleyball needs a net and lots of hands."),
            new("Snail is so bored! No ball comes near her [goal].", "goal", View(Place.Meadow, 1.3f, 0, 40,
                [Pic("🥅", -100, -90, 820), snail, .. Boards("goal", ["racket", "goal", "table"],
                    new Instead { of = snail }, Friend("🐌", -100, Pose.Stand, 1, -410).Feels(Feeling.Surprised).Moves(-60, -410, 1, 1.5f),
                    Pic("⚽", -900, -300, 210).Moves(-360, 120, .1f, .5f).Moves(-360, -290, .7f, .3f))]), "The ball is in the goal. Snail is on her way!"),
            new("The hoop is waiting, Penguin! Throw the [basketball]!", "basketball", View(Place.Playground, 1.2f, 0, 20,
                [Hoop(100, 200, 1.5f, -430), penguin, .. Boards("basketball", ["basketball", "volleyball", "football"],
                    new Instead { of = penguin }, Pic("🏀", -330, -260, 330), Friend("🐧", -330, Pose.Cheer, .8f, 290).Floating().Meant().Moves(-60, 430, .2f, .4f).Moves(100, 190, .7f, .4f))]),
                    "The basketball is here, and Penguin is in the hoop!"),
            new("The lake is ice! Now the snowman can go [skating].", "skating", View(Place.Snow, 1.2f, 0, 60,
                [Ice(-200, 1300), snowman, .. Boards("skating", ["swimming", "skating", "shopping"],
                    new Instead { of = snowman }, Pic("⛄", -520, Feet + 340, 700).Moves(100, Feet + 300, .1f, 1).Turns(-70, 1, .3f), Pic("snowdrift", 250, -330, 520))]), "Skating is easy, but stopping isn't."));
    }

    /// <summary>An animal that waits for its game.</summary>
    static Node Animal(string who, float x, float size, params IEnumerable<IPiece?> plays) => Spot(who, x, Feet + size * .45f, Math.Min(size, 560), size, Pic(who, x, Feet + size * .45f, size), plays);

    // Today the animals play, each in its own way.
    public Node V8()
    {
        // Kept for the goal page, where Instead needs the same node that the view shows. The new
        // Grandpa and ball start from the same places, so only his face and the ball seem to
        // change.
        var sits = AsOne(Friend("grandpa", -640, Pose.Hold, 1.15f, Feet, "🍲").FacingRight(), Pic("⚽", -400, Feet + 80, 180));
        // The far lake behind the animals. When the penguin is found, Instead names it and a
        // nearer sheet of ice at Feet is drawn for the skating.
        var lake = Oval(60, -200, 1300, 110, "#DDF6FF", "#93D4F5").Edged(10, Color.White);
        // Each answer is the name of a spot in its view, and what is given to Or is never the
        // answer. The animals that play are drawn again at fixed heights that follow from Animal's
        // Feet + size * .45: with Feet at -400, size 520 gives -166 and the giraffe's 780 gives
        // -49. Change a size and that number changes too. On the goal page the ball is in the goal
        // at .6, flies back from .7 and lands in the soup at 1.4, when the splash comes.
        var quiz = AskOnPages(Place.Park, "jun",
            new QuestionPage("Who can play table tennis with eight arms?", "octopus", View(Place.Beach, 1.3f, 0, 40,
                Animal("🐓", -640, 490), Animal("octopus", 60, 520, Pic("octopus", 60, -166, 520).Wobbles(8, .1f), Pic("🏓", -180, -190, 200).Wobbles(30, .2f),
                    Pic("🏓", 300, -190, 200).Mirrored().Wobbles(30, .4f), TennisBall(-180, -60).Moves(60, 260, .1f, .4f).Moves(300, -60, .5f, .4f).Moves(60, 260, 1, .4f).Moves(-180, -60, 1.4f, .4f)), Animal("🐘", 680, 580))).Or([Animal("🐢", 0, 400)]),
            new QuestionPage("The hoop is very high. Who is good at basketball?", "🦒", View(Place.Playground, 1.1f, 0, 20,
                Hoop(330, 300, 1.2f, Feet),
                Animal("🐧", -650, 520), Animal("🦒", -60, 780, Pic("🦒", -60, -49, 780).Wobbles(4, .1f), Pic("🏀", -330, 330, 170).Moves(330, 350, .1f, .6f).Moves(330, -300, .7f, .5f)), Animal("🦔", 740, 420))).Or([Animal("🐢", 0, 400)]),
            new QuestionPage("Who has feathers, like the ball in badminton?", "🐓", View(Place.Farm, 1.3f, 0, 40,
                Animal("🐸", -620, 500), Animal("🐓", 40, 480, Friend("🐓", 40, Pose.Cheer, 1.2f, Feet),
                    Pic("shuttlecock", 330, 330, 240).Turned(150).Moves(240, 60, .1f, .5f), Pic("❤️", 40, 360, 150).Comes(.7f)), Animal("🐢", 680, 500))).Or([Animal("🐄", 0, 560)]),
            new QuestionPage("The lake is ice now! This bird can't fly, but it loves skating.", "🐧", View(Place.Snow, 1.2f, 0, 60,
                lake,
                Animal("🦭", -700, 480), Animal("🐧", 60, 480, new Instead { of = lake }, Ice(60, 1100), Friend("🐧", -220, Pose.Lie, 1.1f, Feet).Moves(330, Feet, .1f, .7f).Moves(-160, Feet, .9f, .8f)), Animal("🐑", 740, 520))).Or([Animal("🐦", 0, 440)]),
            new QuestionPage("Nothing gets past him! He stops the ball with his long nose.", "🐘", View(Place.Meadow, 1.3f, 0, 40,
                Pic("🥅", 80, -90, 760),
                Animal("🐁", -640, 330), Animal("🐘", 80, 620, Pic("elephant smiles", 80, -120, 680), Pic("⚽", -900, -300, 190).Moves(-160, -60, .1f, .5f).Moves(-700, 200, .6f, .6f)), Animal("🐌", 740, 330))).Or([Animal("🦔", 0, 400)]),
            new QuestionPage("No hands? No problem! Who holds the ball on his nose?", "🦭", View(Place.Beach, 1.2f, 0, 20,
                Animal("🦀", -640, 410), Animal("🦭", 40, 520, Pic("🦭", 40, -166, 520).Wobbles(6, .1f), Pic("🏐", 0, 190, 230).Bobs(0, 130, .1f, .4f).Bobs(0, 130, .9f, .4f)), Animal("🐢", 680, 490))).Or([Animal("🐌", 0, 330)]),
            new QuestionPage("It's big and orange, and it goes bounce.", "🏀", View(Place.SchoolYard, 1.3f, 0, 40,
                Spot("🏐", "🏐", -560, -220, 360), Spot("🏀", "🏀", 60, -220, 360, b => b.Bobs(0, 400, .1f, .4f).Bobs(0, 250, .9f, .3f)), Spot("🍊", "🍊", 680, -220, 360))).Or("⚽"),
            new("The table is green, and the ball is tiny. Who is playing?", "table tennis", View(Place.Garden, 1.2f, 0, 20, Player("basketball", -580, "bear"), Player("badminton", 40, "rabbit"), Player("table tennis", 640, "🐒"))),
            new QuestionPage("I want to go skating. What do I need?", "⛸️", View(Place.Snow, 1.4f, 0, 60,
                Friend("mei", -720, Pose.Shrug, 1.15f, Feet),
                Spot("slippers", "slippers", -240, -250, 350), Spot("🥾", "🥾", 230, -230, 350), Spot("⛸️", "⛸️", 700, -230, 360, s => s.Moves(330, -230, .1f, .5f).Moves(720, -230, .7f, .6f)))).Or("👟"),
            new QuestionPage("Kick the football! Where does it go?", "goal", View(Place.Park, 1.2f, 0, 20,
                sits,
                Spot("hoop", -130, -60, 330, 660, Hoop(-180, 200, 1.3f, Feet)),
                Spot("goal", 520, -130, 760, 560, Pic("🥅", 520, -110, 760),
                    Pic("🥅", 520, -110, 760), new Instead { of = sits },
                    Friend("grandpa", -640, Pose.Hold, 1.15f, Feet, "🍲").FacingRight().Feels(Feeling.Surprised),
                    Pic("⚽", -400, Feet + 80, 190).Moves(520, -60, .1f, .5f).Moves(-610, -60, .7f, .7f), Pic("💦", -600, -170, 230).Comes(1.4f)))).Or("🗑️", "🛝"));
        // The last picture turns the story round: now Grandpa has the ball and Mouse has the soup.
        return WithCounter(quiz, View(Place.Park, 1.3f, 0, 40,
                Pic("🥅", 0, -60, 900),
                Friend("jun", -640, Pose.Cheer, 1.15f, Feet),
                Friend("grandpa", 0, Pose.Hold, 1.25f, -430, "⚽").Feels(Feeling.Laughs),
                Friend("mouse", 620, Pose.Hold, 1.15f, Feet, "🍲").Feels(Feeling.Yummy)))
            .Ends("jun", "Who has the most points? Everybody!");
    }
}
