/*
 * Makes seven activities about agreeing and arguing: a photo wall, pages to read, missing words, a
 * talk, a song, a sorting game with a seesaw, and a photo quiz. Each public method describes its
 * questions and scenes as data and gives them to a shared builder, which returns the node to show.
 * Three of them also work on a part by hand: V5 moves the words after the builder has made them,
 * V8 fills the ends of its seesaw before the scene is put together, and V9 adds a ladder to its
 * quiz. Private helpers draw what several scenes need, and no state is kept between calls.
 */
namespace Kestova.Camps;

// Who agrees, who disagrees, and who only shouts.
public sealed partial class C12_L14
{
    /// <summary>Hugo's house, with a wall in each of two colours. A plank is missing above its door.</summary>
    static Node House(Color left, Color right) => AsOne(
        Plank(-280, -190, 290, 380, left), Plank(10, -190, 290, 380, right), Box(-135, -10, 620, 150, 20, "#9A6238", "#7E4C2A"),
        Cut("M -370 0 L 0 -230 L 370 0 Z", 24, "#C4824E", "#8F5C33").At(-135, 60), Oval(-135, -270, 190, 230, "#5E3826", "#3F2418"));

    // He runs in it.
    static Node Wheel(float x, float y, float size) => AsOne(Pic("🛞", x, y, 560 * size).Floating(), Oval(x, y, 400 * size, 400 * size, "#FFF6E0"),
        AsOne(new[] { 0, 45, 90, 135 }.Select(turn => Box(x, y, 390 * size, 14 * size, 4, "#E5C79A").Turned(turn))));

    /// <summary>Somebody who isn't meant: what they do has another name.</summary>
    static Node Others(string name, float x, params IEnumerable<IPiece?> who) => Spot(name, x, -60, 620, 640, AsOne(who));

    /// <summary>Both want it.</summary>
    static Node Quarrel(string left, string right, Sprite what, float x, float size = .95f) => AsOne(
        Friend(left, -215 * size, Pose.Pull, size, -400, "empty hands").AtIt().FacingRight().Feels(Feeling.Angry), Friend(right, 215 * size, Pose.Pull, size, -400, "empty hands").AtIt().Feels(Feeling.Angry),
        Pic(what, 0, -400 + 225 * size, 290 * size).Wobbles(14, .2f).Wobbles(14, 1).Wobbles(14, 1.8f)).At(x, 0);

    /// <summary>
    /// The room's own sofa is left out, which frees the floor for the table, the television and the
    /// quarrel. Both scenes of "argue" in V3 come from here, so the room stays the same when one
    /// takes the place of the other.
    /// </summary>
    static Node Sofa(params IEnumerable<IPiece?> with) => View(new(Place.LivingRoom, Mood.Evening) { Without = Furnishing.Sofa }, 1.5f, 0, 50, with);

    /// <summary>
    /// Olives piles up a triangle in which each row has one fewer than the row below. Five rows
    /// make 5 + 4 + 3 + 2 + 1 = 15 olives, and two rows make 3, so the heap has plainly shrunk when
    /// Zarir has eaten. Neighbours are 74 apart and rows 54, less than the 88 of one olive, so they
    /// overlap as in a real heap.
    /// </summary>
    public Node V3()
    {
        // He has far too many of them.
        static Node Olives(float x, float y, int rows) => AsOne(Enumerable.Range(0, rows).SelectMany(row => SideBySide(rows - row, 74).Select(at => Pic("🫒", x + at, y + row * 54, 88))));
        // Only his height can be chosen, as he stays in the middle of the bath. He is given to
        // Bath as its content, like the bathers later. The first bath is 760 wide, so Pip and Mei
        // at 430 on either side stand outside it; the second is 1500 wide, and at 420 they sit in
        // it beside him.
        static Node Crocodile(float y) => Pic("🐊", 0, y, 560).Floating();
        // The six words and the six groups of scenes belong together by their order alone: the
        // third word, "prefer", goes with the third group, the sledges. Add, remove or move a word
        // in both places. A group holds a scene, a line and a second scene which shows what came
        // of it. Both scenes of a group keep the same place, so that the change in the friends
        // stands out.
        return PhotoWall("mei", Place.Party,
        [
            Taught("fair", "Two friends, one cake: you cut, and I choose. That's fair!", "One cuts, and the other chooses. Where do you see that?"),
            Taught("against", "Bear is against sharing. He wants the whole cake!", "Who is saying \"stop\" with his whole arm?"),
            Taught("prefer", "Mouse prefers the small sledge to the big one.", "Who is choosing one and leaving the other?"),
            Taught("argue", "Fox and Rabbit are arguing, and the television is getting dizzy.", "Both are shouting, and nobody is listening. Where do you see that?"),
            Taught("agree", "<by=jun>Pip and Mei agree: nobody has a bath with a crocodile!", "Nobody wants to get in! Which two think the same?"),
            Taught("disagree", "Pip and Zarir disagree about olives, so Zarir gets them all.", "One is saying \"yum\", and one is saying \"yuck\". Where?"),
        ],
        (View(Place.Kitchen, Mood.Day, 1.5f, Friend("fox", -410, Pose.Point, 1.35f, -420).FacingRight(), Friend("rabbit", 410, Pose.Think, 1.3f, -420), Table(0, -420, 520, 240), Pic(CutCake, 0, -30, 400), Pic(Knife, 60, 130, 270).Turned(-115)),
            "\"I choose both!\" No, Rabbit, that isn't fair.", View(Place.Kitchen, Mood.Evening, 1.7f,
                Friend("fox", -430, Pose.Shoulders, 1.45f, -430).FacingRight().Feels(Feeling.Angry), Friend("rabbit", 300, Pose.Hold, 1.45f, -430, TwoPieces).Feels(Feeling.Yummy))),
        (View(Place.Party, Mood.Day, 1.6f, Pic("🎂", -330, 0, 760).Turned(-14).Floating(), Friend("bear", 130, Pose.Refuse, 1.35f, -470).AtIt().FacingRight().Feels(Feeling.Angry),
                Stroke("M 0 0 Q 170 -70 300 30", 60, "#FFF1CF", "#F2D9A0").At(-190, 20), Friend("mouse", 560, Pose.Hold, 1.25f, -430, "🍽️").Feels(Feeling.Sad)),
            "Bear is against sharing, and now he's wearing the cake!", View(Place.Party, Mood.Evening, 1.5f,
                Friend("bear", 0, Pose.SitOnTheGround, 1.2f, -430).Feels(Feeling.Surprised), Pic("🎂", 0, 760, 430).Moves(0, 310, .2f, .5f).Turns(-8, .6f, .2f))),
        (View(Place.Snow, Mood.Day, 1.4f, Pic("🛷", 290, -100, 720), Friend("mouse", -400, Pose.Clap, 1.35f, -320), Pic("🛷", -400, -300, 330)),
            "She prefers the small one. Snail prefers the big one!", View(Place.Snow, Mood.Evening, 1.8f,
                Friend("mouse", -580, Pose.Mouth, 1.4f, -330).Feels(Feeling.Surprised), Pic("🛷", -580, -300, 330), AsOne(Friend("snail", 260, Pose.Cheer, 1.5f, 20).Floating(), Pic("🛷", 260, -60, 660), Pic("💨", 680, -160, 300)).Turned(14).Bobs(0, 60, .2f).Bobs(0, 60, .9f))),
        (Sofa(Friend("fox", -420, Pose.Hold, 1.4f, -430, "remote-control").FacingRight().Feels(Feeling.Angry), Friend("rabbit", 420, Pose.Hold, 1.35f, -430, "remote-control").Feels(Feeling.Angry), Table(0, -420, 460, 220), Television("💫", 0, 0, 430).Wobbles(8, .2f).Wobbles(8, .9f)),
            "They're arguing, and Mouse is watching them. It's better than a film!", Sofa(
                Quarrel("fox", "rabbit", "remote-control", -240, 1.3f), Friend("mouse", 690, Pose.Eat, 1.5f, -440, "🍿").Feels(Feeling.Happy))),
        (View(new(Place.Bathroom) { Without = Furnishing.Bath | Furnishing.Basin }, 1.5f, 0, 50, Bath(0, -110, 760, Crocodile(40)), Friend("pip", -430, Pose.Refuse, 1.3f, -440).AtIt().FacingRight().Feels(Feeling.Surprised), Friend("mei", 430, Pose.Refuse, 1.15f, -440).AtIt().Feels(Feeling.Surprised)),
            "And now all three agree: the water is lovely!", View(new(Place.Bathroom, Mood.Evening) { Without = Furnishing.Bath | Furnishing.Basin }, 1.9f, 0, 70,
                Bath(0, -190, 1500, Friend("pip", -420, Pose.Cheer, 1.2f, -320).Wears(Clothes.Bathing), Crocodile(-30), Friend("mei", 420, Pose.Cheer, 1.15f, -320).Wears(Clothes.Bathing)), new Confetti())),
        (View(Place.Market, Mood.Day, 1.5f, Friend("pip", -400, Pose.Refuse, 1.5f, -430).AtIt().Feels(Feeling.Yucky), Friend("zarir", 380, Pose.Cheer, 1.4f, -430).Feels(Feeling.Yummy), Table(0, -420, 480, 230), Olives(0, -160, 5)),
            "Forty olives later, Zarir says \"yuck\", too.", View(Place.Market, Mood.Evening, 1.4f,
                Table(-420, -420, 480, 230), Olives(-420, -160, 2), Friend("zarir", 190, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Sick), Friend("pip", 730, Pose.Laugh, 1.3f, -430))));
    }

    /// <summary>
    /// Everything is a share of size, around the middle of the group, so it can be placed and made
    /// to wobble as one thing. At 430 the case is about 310 high and the picture about 206 wide. In
    /// the path y grows downwards, unlike in the scenes, so the aerial runs from -267 to -155, the
    /// upper edge of the case. Rounding to whole numbers also keeps a decimal comma out of the path
    /// under cultures that write one.
    /// </summary>
    static Node Television(Sprite shows, float x, float y, float size) => Group("television", x, y, 0, 0,
        Box(0, 0, size, size * .72f, 40, "#6B5B7E", "#463A59"), Box(0, 0, size * .84f, size * .56f, 30, "#BDF1FF", "#5FB6F2"), Pic(shows, 0, 0, size * .48f),
        Stroke($"M {-size * .25f:0} {-size * .62f:0} L 0 {-size * .36f:0} L {size * .25f:0} {-size * .62f:0}", 12, "#6B5B7E"));

    // One locker beside the other.
    static Node Corridor(params IEnumerable<IPiece?> with) => View(new(Place.Classroom) { Without = Furnishing.All }, 1.5f, 0, 40,
        AsOne(SideBySide(11, 184).Select((x, i) => AsOne(Box(x, 60, 174, 640, 10, Strong[i % 5].Lighter(.35f), Strong[i % 5].Lighter(.1f)),
            AsOne(SideBySide(3, 30).Select(at => Box(x, 270 + at, 80, 12, 6, Strong[i % 5]))), Oval(x + 56, 40, 26, 26, "#FFE9A8")))),
        AsOne(with));

    /// <summary>
    /// Each page asks for one word and shows a scene, in which something changes when the word is
    /// found. What is to change is kept in a variable first, because the scene and its Instead must
    /// speak of the very same node. An equal node made a second time would be another object, and
    /// not the one in the scene.
    /// </summary>
    public Node V4()
    {
        // An equal ball takes its place at the same spot, so the exchange isn't seen, and the new
        // one flies between Pip and Jun: to -60, to -450 and back. Each flight starts after the
        // one before has ended, as .1 + .4 is less than .6, and .6 + .5 is less than 1.2.
        var ball = Pic("⚽", -240, -290, 280);
        // A door for two painters.
        Node painters = AsOne(Friend("fox", -680, Pose.Hold, 1.25f, -430, "🖌️").FacingRight().Feels(Feeling.Happy), Friend("rabbit", 190, Pose.Hold, 1.2f, -430, "🖌️").Feels(Feeling.Happy));
        // Bear and fox have an Instead each, so they are two nodes, while the painters are one
        // group with one Instead. The two who come for them stand further apart, at -690 and 280,
        // which leaves the swing free for the mouse.
        Node bear = Friend("bear", -600, Pose.Pull, 1.05f, -360, "empty hands").AtIt().FacingRight().Feels(Feeling.Angry), fox = Friend("fox", 170, Pose.Pull, 1.1f, -360, "empty hands").AtIt().Feels(Feeling.Angry);
        // Panda, bubbles and thoughts are one group, so a single Instead takes them all away. If
        // the bubbles were left out of it, they would hang over the dancing panda. The cross has
        // the same middle as the dog and comes after it, so it strikes the dog out, and the
        // hamster beside it stays.
        Node thinks = AsOne(Friend("panda", -560, Pose.Think, 1.45f, -440), Oval(-290, 60, 60, 50, Color.White), Oval(-220, 120, 90, 70, Color.White), Oval(80, 210, 660, 330, Color.White, "#EAF2FF"),
            Pic("🐶", -90, 210, 230), Pic("❌", -90, 210, 190), Pic("🐹", 210, 210, 270));
        // The order here is the order in the row. From -785 on they are 292 apart, so the fox is
        // at -785, the rabbit at -493, Mei at -201 and the mouse at 91. A fifth name would land at
        // 383, where the snail cheers later.
        string[] four = ["fox", "rabbit", "mei", "mouse"];
        // The places depend on the index and not on the pose, so nobody jumps aside when the row
        // that holds gives way to the row that eats. The mouse is drawn at 1.25 and the others at
        // .95, or she would look lost among them.
        Node Row(Pose pose, Feeling feels) => AsOne(four.Select((who, i) => Friend(who, -785 + i * 292, pose, who == "mouse" ? 1.25f : .95f, -410, "🍩").Feels(feels)));
        // The row is made once here and named twice below, in the scene and in its Instead; so is
        // the runner. Row makes new friends at each call, so calling it again in Instead would
        // name friends who aren't in the scene.
        Node holding = Row(Pose.Hold, Feeling.Happy), runs = Friend("fox", -560, Pose.Run, 1.3f, -420).FacingRight();
        // A page gives the right word, four choices with that word among them, the text of the
        // question, the sentence for the end, the scene and then what comes when it is solved. In
        // the rain the drops fall on both sides of the umbrella: it reaches from -675 to 185, and
        // they are at -770 and further left or at 250 and further right. Their lowest points
        // differ by a remainder: drop 3 ends at 200 - 570 % 470 = 100.
        return AskOnPages(Place.SchoolYard, "rabbit",
            ToRead("agree", ["argue", "agree", "against", "prefer"], "<by=pip>You say yes, and I say yes.", "We agree, so the ball game can begin.",
                View(Place.SchoolYard, Mood.Day, 1.2f, Friend("pip", -590, Pose.Cheer, 1.25f, -410), Friend("jun", 120, Pose.Cheer, 1.1f, -410), Says("Yes!", -470, 325, 300), Says("Yes!", 170, 345, 300), ball),
                new Instead { of = ball }, Pic("⚽", -240, -290, 280).Moves(-60, -290, .1f, .4f).Moves(-450, -290, .6f, .5f).Moves(-60, -290, 1.2f, .5f)),
            ToRead("disagree", ["disagree", "change your mind", "agree", "fair"], "You say red, and I say blue, with a smile.", "Friends can disagree and still share an umbrella.",
                View(Place.SchoolYard, Mood.Day, 1.7f, Box(-245, -80, 460, 700, 30, "#FFF6E0", "#EBD9B4"), Box(-350, -60, 190, 560, 16, "#F2554F"), Box(-140, -60, 190, 560, 16, "#3D86F0"), Oval(-245, -90, 44, 44, "#FFD25E"), painters),
                new Instead { of = painters }, Pic("☂️", -245, 240, 860), Together("rabbit", Pose.ShakeHands, "fox", -245, 1.15f, -430), AsOne(new[] { -890f, -830, -770, 250, 320, 390, 450 }.Select((x, i) => Pic("💧", x, 500, 70).Moves(x, 200 - i * 190 % 470, .2f, .8f)))),
            ToRead("argue", ["change your mind", "prefer", "argue", "fair"], "Both want the swing, and nobody is listening.", "<by=mouse>When they argue, the swing is free for me.",
                View(new(Place.Park) { Without = Furnishing.Swing }, 1.5f, 0, 50, Pic("scenery/swing", -215, -30, 1000), bear, fox),
                new Instead { of = bear }, new Instead { of = fox }, Friend("bear", -690, Pose.Ask, 1.1f, -410).FacingRight().Feels(Feeling.Angry), Friend("fox", 280, Pose.Ask, 1.1f, -410).Feels(Feeling.Angry), Friend("mouse", -170, Pose.Sit, 1.15f, -340).Feels(Feeling.Happy).Comes(.1f).Bobs(0, 60, .4f, .5f)),
            ToRead("change your mind", ["against", "change your mind", "agree", "fair"], "<by=panda>Yesterday I wanted a dog. Today I want a hamster.", "You may change your mind as often as your socks.",
                View(Place.SchoolYard, Mood.Evening, 1.6f, thinks),
                new Instead { of = thinks }, Friend("panda", -420, Pose.Dance, 1.45f, -430).Dressed(shoes: "#F2554F", otherShoe: "#FFD25E"), AsOne(new[] { (40f, -270f), (240, -270), (410, -270), (140, -120), (320, -120) }.Select((at, i) => Pic(Dyed("🧦", Strong[i]), at.Item1, at.Item2, 210).Turned(i % 2 * 30 - 15)))),
            ToRead("fair", ["fair", "argue", "disagree", "prefer"], "Everybody gets the same.", "Four friends and four doughnuts: that's fair. Snail gets the holes!",
                View(Place.Market, Mood.Day, 1.4f, holding),
                new Instead { of = holding }, Row(Pose.Eat, Feeling.Yummy), Friend("snail", 390, Pose.Cheer, 1, -420), AsOne(SideBySide(4, 60).Select((x, i) => Oval(400 + x, -70, 52, 52, "#F2B866", "#C98438").Bobs(0, 70, .1f + i * .1f).Bobs(0, 70, .9f + i * .1f)))),
            ToRead("against", ["prefer", "agree", "against", "fair"], "\"Stop! No running here!\" says Snail.", "Snail is against running in the corridor.",
                Corridor(runs, Pic("🛑", 130, 260, 320), Text("STOP", 90, 130, 260, 300, color: Color.White, weight: 800), Box(130, 20, 26, 200, 8, "#C9CFDD", "#9BA4B8"), Friend("snail", 170, Pose.Stand, 1.7f, -400).Feels(Feeling.Angry)),
                new Instead { of = runs }, Friend("fox", -620, Pose.Crawl, 1.3f, -400).FacingRight().Feels(Feeling.Tired)));
    }

    // Everybody wants the best for Hugo. Each word is a plank of his house, or of the box on which he sits.
    public Node V5()
    {
        // The order makes the picture: first the surroundings, then Hugo, then the front of the
        // box and its lid, which cover his lower edge. Hugo may be null, as in the answer with the
        // wheel, where he is running and his box is empty.
        static IEnumerable<IPiece?> OnHisBox(Node? who, params IEnumerable<IPiece?> with) => [.. with, who, Plank(-130, -270, 660, 190), Box(-130, -180, 700, 34, 17, "#F6D3A6", "#D9A56C")];
        // His middle rises with his size, so he sits on the lid whether he is small or huge: at
        // 500 it is at y 45, and at 960 at about 238. The factor is .42 and not half, so his lower
        // edge sinks a little below -165, behind the lid that is drawn after him.
        static Node Sits(Sprite who, float size = 500) => Pic(who, -130, -165 + size * .42f, size).Floating();
        // A question holds its text, the right words, the wrong ones between commas, a sentence
        // for the end, a place and a function that draws the scene. That function gets done as
        // false for the question and as true for the answer, so both states stand side by side.
        // The first and the last question show the house, and the four between them show Hugo's
        // box. The NamedHere passed in here is asked for again below, to reach the parts by name.
        var part = MissingWords.Ask(new NamedHere(), Place.Classroom,
            new("\"Red!\" \"Green!\" Why must Fox and Rabbit …", "argue", "fair, agree", "Red! Green! Red! And now it's yellow, and so is Hugo.", new(Place.Garden), done =>
            [
                done ? AsOne(House("#FFD84A", "#FFD84A"), Friend("panda", -740, Pose.Hold, 1.3f, -390, "🖌️").FacingRight().Feels(Feeling.Surprised), Pic(Dyed("hamster sits", "#FFD84A"), 400, -30, 900))
                    : AsOne(House("#F2554F", "#4FB56A"), Friend("fox", -730, Pose.Hold, 1.3f, -390, "🖌️").Feels(Feeling.Angry).FacingRight(), Friend("rabbit", 440, Pose.Hold, 1.2f, -390, "🖌️").Feels(Feeling.Angry)),
            ]),
            new("\"Hugo is lovely!\" says Pip. \"Yes, he is!\" says Mei. They …", "agree", "against, argue", "Everybody agrees, even Hugo!", new(Place.Park, Mood.Evening), done => OnHisBox(done ? Sits("hamster waves", 760) : Sits(Hugo),
                Friend("pip", -600, done ? Pose.Cheer : Pose.Ask, 1.45f, -400).FacingRight().Feels(Feeling.Happy), Friend("mei", 330, done ? Pose.Cheer : Pose.Ask, 1.35f, -400).Feels(Feeling.Happy),
                Pic("❤️", -360, 280, 150).Bobs(0, 40, .2f), Pic("❤️", 90, 280, 150).Bobs(0, 40, .5f), done ? Pic("👑", -130, 350, 190).Comes(.3f) : null)),
            new("One nut from Fox, and one nut from Rabbit. That's …", "fair", "unfair, rude", "One for the left paw, and one for the right. Hop!", new(Place.LivingRoom, Mood.Evening), done => done
                ? OnHisBox(Sits("hamster laughs", 960), new[] { -290f, 60 }.Select((x, i) => Pic("🥜", x * 1.15f, -75, 190).Floating().Bobs(0, 30, .1f + i * .4f, .4f)))
                : OnHisBox(Sits(Hugo, 450), Friend("fox", -640, Pose.Hold, 1.3f, -390).FacingRight(), Friend("rabbit", 370, Pose.Hold, 1.25f, -390), Pic("🥜", -630, -80, 170), Pic("🥜", 365, -90, 170))),
            new("The slide or the wheel? Which one does Hugo …", "prefer", "argue, agree", "He prefers the wheel. Come back, Hugo!", new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, done => OnHisBox(done ? null : Sits(Hugo),
                Pic("scenery/slide", -700, -90, 960), done ? AsOne(Pic("scenery/open door", 700, -20, 820), AsOne(Wheel(0, 0, 1), Pic("hamster jumps", 0, 0, 560)).At(100, 130).Moves(480, -60, .3f, 1.2f)) : AsOne(Cut("M 0 0 L 130 200 H -130 Z", 14, "#8EC9F5", "#4FA3E0").At(410, -170), Wheel(410, -110, .72f)))),
            new("\"No, no, Hugo!\" Bear is … soup for hamsters.", "against", "for, about", "Bear is against soup for hamsters, but Hugo is in it!", new(Place.Kitchen), done => done
                ? OnHisBox(AsOne(Pic("hamster laughs", -130, 330, 900), Pic("🍲", -130, 20, 500).Floating()), Friend("bear", -640, Pose.Head, 1.3f, -390).Feels(Feeling.Surprised))
                : OnHisBox(AsOne(Pic(Hugo, 20, 30, 440), Pic("🍲", -250, -20, 370).Floating()), Friend("bear", -650, Pose.Refuse, 1.3f, -390).AtIt().Feels(Feeling.Angry).FacingRight())),
            new("First blue, then yellow! Panda, you may always …", "change your mind", "agree, argue", "Blue and yellow make green! Did the paint change its mind?", new(Place.Farm), done =>
            [
                done ? AsOne(House("#5FBF5F", "#5FBF5F"), Friend("panda", -720, Pose.Head, 1.3f, -390).Feels(Feeling.Surprised).Dressed(hands: "#5FBF5F", shoes: "#5FBF5F"), Oval(-650, 200, 120, 90, "#5FBF5F"), Pic("hamster laughs", 400, -40, 860))
                    : AsOne(House("#3D86F0", "#FFD84A"), Friend("panda", -740, Pose.Hold, 1.3f, -390, "🖌️").FacingRight(), Pic(Hugo, 400, -130, 560)),
            ]));
        // The gap and the right word get one and the same position, so the word lies just where
        // the gap was. Questions 0 and 5 show the house, with its plank higher up, at -114; the
        // others have the plank of the box, at -350. These indices follow the order of the
        // questions above, so whoever moves a question must change them, too. It has to come after
        // Ask, which makes the slots. Without a NamedHere in the part, this line would throw.
        foreach (var (i, slot) in part.Get<NamedHere>()!.slotItemList.Index()) slot["gap"].Position = slot["right"]["word"].Position = new(-10, i is 0 or 5 ? -114 : -350);
        return part;
    }

    /// <summary>
    /// Six lines follow an opening scene, and the light goes with them from snowfall through the
    /// day to the night. Hopping draws a mouse and then a hat over it, so that the mouse peeps out
    /// below. With size 380 the mouse is 266 wide and its middle lies about 160 under the given y.
    /// Both are one group, so they hop together, with starts .7 apart.
    /// </summary>
    public Node V6()
    {
        // One name serves for the hat that is worn, held, put on Hugo, hopping and slept in. The
        // story follows one hat through all of these, so it must look the same in each.
        const string woolly = "woolly-hat";
        // The snowy bough is set before the caller's pieces, so every scene of this talk has it
        // without asking. The light is chosen for each scene, because time passes here.
        static Node Snow(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Snow, hour, zoom, [Near("bough snow", 700, 440, 760), .. with]);
        // Somebody lives in each hat.
        static Node Hopping(Sprite hat, float x, float y, float size) => AsOne(Pic("🐭", x, y - size * .42f, size * .7f), Pic(hat, x, y + size * .12f, size)).Bobs(0, 60, .1f).Bobs(0, 60, .8f).Bobs(0, 60, 1.5f);
        // When Hugo shivers, the snow on his head is in his group, so it trembles with him and
        // doesn't hang still in the air. His glasses are two clear circles with an edge, at x 150
        // and 330, and a bridge at 240, halfway between them. In the last scene the hats are
        // turned by 180 and become beds: they come after the mice in the list and so cover their
        // lower halves.
        return TalkInPictures(
            Snow(1.2f, Mood.Evening, Friend("pip", -560, Pose.Head, 1.4f, -420, wears: woolly), Pic("hamster laughs", 0, -40, 900), Pic("💨", -280, -30, 240), Pic("💨", 280, -30, 240).Mirrored(), Friend("jun", 560, Pose.Head, 1.25f, -420, wears: "🎩")),
            ("pip happy", "I think that Hugo needs a hat in winter.",
                Snow(1.4f, Mood.Snow, Friend("pip", -420, Pose.Hold, 1.6f, -460, woolly).FacingRight(), AsOne(Pic(Hugo, 360, -110, 680), Oval(360, 200, 200, 90, Color.White, "#DCE9FA"), Oval(350, 240, 120, 80, Color.White, "#EAF2FF")).Trembles(), Says("Brrr!", 740, 270, 320))),
            ("jun friendly", "I don't agree, because he has fur.",
                Snow(1.8f, Mood.Day, Friend("jun", 340, Pose.Point, 1.55f, -500).Feels(Feeling.Friendly), Pic(Hugo, -230, -60, 860))),
            ("pip", "You're right about that. But he looks so clever in it!",
                Snow(1.3f, Mood.Day, Friend("pip", -500, Pose.Clap, 1.55f, -440), Pic(Hugo, 300, -130, 700), AsOne(new[] { 150f, 330 }.Select(x => Oval(x, 14, 150, 150, Color.Clear).Edged(13, "#8A3B6E"))), Box(240, 18, 34, 13, 4, "#8A3B6E"), Pic(woolly, 300, 260, 270), Pic("📖", 300, -260, 330))),
            ("jun laughs", "May I change my mind? He needs two!",
                Snow(1.6f, Mood.Day, Pic(Hugo, -300, -170, 600), Pic(woolly, -300, 165, 240), Pic("🎩", -275, 312, 230).Turned(-12).Comes(.4f), Friend("jun", 420, Pose.Laugh, 1.6f, -500))),
            ("jun surprised", "Eek! Your hats are hopping away, Hugo!",
                Snow(2, Mood.Evening, Pic("hamster waves", -560, 10, 900), Hopping(woolly, 60, -130, 380), Hopping("🎩", 600, -110, 420))),
            ("pip content", "I think that two mice live in them. Let's not argue!",
                Snow(1.5f, Mood.Night, Friend("pip", -620, Pose.Hush, 1.5f, -460), Glow(240, -60, 1100), Pic("🐭", 20, 70, 310), Pic(woolly, 20, -190, 420).Turned(180), Pic("🐭", 500, 70, 310), Pic("🎩", 500, -190, 420).Turned(180), Pic("💤", 270, 300, 230))));
    }

    /// <summary>
    /// Float draws those who ride first and the cart after them, so its side hides their feet. The
    /// rest follows from the width: at 1300 the five flowers are 260 apart, and the wheels sit 468
    /// to the left and right of the middle. The trim is 40 wider than the side, so it stands out by
    /// 20 at each end.
    /// </summary>
    public Node V7()
    {
        // A cart of the parade: who stands on it, and the colours of its side.
        static Node Float(float x, float wide, Color color, params IEnumerable<IPiece?> on) => AsOne([.. on,
            Box(x, -300, wide, 170, 40, color.Lighter(.25f), color), AsOne(SideBySide(5, wide / 5).Select((at, i) => Pic(i % 2 == 0 ? "🌸" : "🌼", x + at, -290, 120))), Box(x, -215, wide + 40, 36, 18, Color.White, "#EADFF5"),
            .. new[] { -.36f, .36f }.Select(at => Pic("🛞", x + wide * at, -380, 190))]);
        // The riders are placed by shares of the width, so they stay on the cart if it gets
        // narrower. At 1300 the cat is 260 to the left of the middle, and the rabbit 338 to the
        // right.
        static Node Cats(float x, float wide = 1300) => Float(x, wide, "#F2709C", Pic("cat sits", x - wide * .2f, 170, 940).Floating(), Friend("rabbit", x + wide * .26f, Pose.Sing, 1.1f, -210));
        // It is the mirror of the cats' cart: the same shares with the signs turned, so the dog is
        // on the right and the fox on the left. If one cart changes, change the other, or the two
        // sides no longer look equal.
        static Node Dogs(float x, float wide = 1300) => Float(x, wide, "#3D86F0", Pic("dog sits", x + wide * .2f, 170, 940).Floating(), Friend("fox", x - wide * .26f, Pose.Sing, 1.1f, -210));
        // Two singers are named, with a comma between them. The cats' cart is drawn at -60 and
        // moves by 60, the dogs' cart at 60 and moves by -60, so both end in the middle, from
        // opposite sides. When they meet, each is 860 wide and centred at 500, which leaves 140
        // between them for the bang. Pink and blue are for the two sides; the last two lines have
        // one violet cart for both.
        return Song("rabbit,fox",
            ("I think that cats are better by far!", View(Place.Street, Mood.Day, 1.3f, Cats(-60).Moves(60, 0, .1f, 2.5f))),
            ("I think that dogs are, yes, they are!", View(Place.Street, Mood.Day, 1.6f, Dogs(60).Moves(-60, 0, .1f, 2.5f))),
            ("We don't agree, we don't agree,", View(Place.Street, Mood.Day, 1.4f,
                Float(-500, 860, "#F2709C", Pic("cat sits", -750, 60, 600).Floating(), Friend("rabbit", -290, Pose.Refuse, 1.1f, -210).Feels(Feeling.Angry).FacingRight()),
                Float(500, 860, "#3D86F0", Pic("dog sits", 760, 60, 600).Floating(), Friend("fox", 290, Pose.Refuse, 1.1f, -210).Feels(Feeling.Angry)), Pic("💥", 0, -290, 260))),
            ("But come and have a cup of tea!", View(Place.Street, Mood.Evening, 1.8f, Friend("rabbit", -480, Pose.Drink, 1.4f, -430, "tea").FacingRight(), Friend("fox", 480, Pose.Drink, 1.45f, -430, "tea"), Table(0, -420, 620, 260), Pic("kettle", 0, -30, 330))),
            ("You are right about the fur!", View(Place.Street, Mood.Evening, 2, Friend("rabbit", 220, Pose.Shoulders, 1.4f, -460).Feels(Feeling.Content), Pic("dog sleeps", 0, 190, 1300), Pic("💗", 640, 260, 210).Bobs(0, 40, .3f))),
            ("You are right about the purr!", View(Place.Street, Mood.Evening, 1.5f, Friend("fox", -360, Pose.Listen, 1.55f, -480).FacingRight(), Friend("🐈", 350, Pose.Sleep, 1.8f, -350), Pic("💗", 330, 260, 190).Bobs(0, 40, .3f))),
            ("We disagree, we disagree,", View(Place.Street, Mood.Evening, 1.2f, Box(0, -140, 1000, 26, 13, "#E9C08A", "#B9793F"), Friend("rabbit", -600, Pose.Pull, 1.25f, -420, "empty hands").AtIt().FacingRight().Feels(Feeling.Effort), Friend("fox", 540, Pose.Pull, 1.25f, -420, "empty hands").AtIt().Feels(Feeling.Effort),
                Float(0, 700, "#8A62C8", Pic("cat laughs", -170, 80, 640).Floating(), Pic("dog laughs", 170, 80, 640).Floating()).Wobbles(4, .2f).Wobbles(4, 1))),
            ("But you're still the friend for me!", View(Place.Street, Mood.Night, 1.4f, Glow(0, 100, 1700),
                Float(0, 1560, "#8A62C8", Pic("cat laughs", -640, 90, 660), Together("rabbit", Pose.Hug, "fox", -90, 1.1f, -210), Pic(Hugo, 290, -20, 400), Pic("👑", 290, 210, 150), Pic("dog laughs", 620, 90, 660)))));
    }

    /// <summary>
    /// One table feeds the whole game: cards, questions, pictures on the seesaw, the list of
    /// reasons and the scenes. Name is the key that ties them together, so it must be different in
    /// each row, and Side must be spelt like one of the three sides below. The order of the rows is
    /// the order of the questions, and it also decides how the seesaw tips. Line is what is asked,
    /// Right and Wrong are what is said about the answer, and Page is the scene for it.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture, string Side, string Line, string Right, string Wrong, Node Page)[] reasons =
        [
            ("guide dog", "🕶️", "dogs", "They can lead people who can't see.", "That's why I don't agree with Rabbit: dogs can help people!", "Who walks in front, on a lead?",
                View(Place.Park, Mood.Evening, 1.5f, Pic("🦮", -420, -110, 660).Moves(-500, -110, .2f, 1.5f), Friend("grandma", 80, Pose.Walk, 1.3f, -410).PutsOn("🕶️").Moves(0, -410, .2f, 1.5f), Near("bush", 760, -330, 620))),
            ("ball", "⚽", "dogs", "They bring the ball back again, and again, and again.", "Until your arm falls off.", "The other one only looks at the ball.",
                View(Place.Garden, Mood.Day, 1.8f, Pic("dog jumps", 90, 170, 760), Pic("⚽", -270, 210, 230), Friend("rabbit", -620, Pose.SitOnTheGround, 1.4f, -420).Feels(Feeling.Tired), AsOne(Enumerable.Range(0, 4).SelectMany(row => SideBySide(5 - row, 150).Select(x => Pic("⚽", 560 + x, -310 + row * 120, 165)))))),
            ("soap", "🧼", "cats", "They wash themselves all day, and they don't need soap.", "They never need a bath. The spider likes that.", "Who hates having a bath?",
                View(new(Place.Bathroom) { Without = Furnishing.Bath }, 1.6f, 0, 50, Cut("M -330 0 H 330 Q 310 230 180 240 H -180 Q -310 230 -330 0 Z", 24, Color.White, "#CFD8EA").At(430, -80), Pic("🕸️", 430, 60, 420), Box(430, -80, 760, 56, 28, Color.White, "#DDE5F2"), Pic("🕷️", 430, 130, 170).Bobs(0, -70, .2f), Pic("cat waves", -420, 60, 1050))),
            ("food", "🍗", "both", "Somebody has to feed them every day.", "Everybody who eats agrees.", "Is that true for only one of them?",
                View(Place.Kitchen, Mood.Evening, 1.7f, Pic("cat eats", 470, 10, 900), Pic("dog eats", -470, 10, 900).Mirrored(), Pic("🍗", -70, -110, 270), Pic("🍗", 80, -130, 270).Mirrored(), Cut("M -300 0 H 300 L 230 180 H -230 Z", 40, "#F2709C", "#C94474").At(0, -180), Box(0, -180, 640, 40, 20, "#FFB3CC", "#F2709C"))),
            ("mouse", "🐭", "cats", "They run after mice in the barn.", "Our Mouse doesn't like that reason.", "Who has long whiskers and a soft step?",
                View(Place.Farm, Mood.Evening, 1.4f, Pic("cat jumps", 380, 30, 800).Floating(), Friend("mouse", -420, Pose.Refuse, 1.8f, -420).AtIt().FacingRight().Feels(Feeling.Angry))),
            ("house", "🏠", "both", "They need a warm home and somebody who loves them.", "One sleeps on your feet, and one on your head.", "Look closely: both of them are cold.",
                View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.9f, 0, 70, Box(0, 130, 900, 560, 90, "#FFFDF5", "#E6DDF2"), Friend("mei", 0, Pose.Stand, 1.35f, -400).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep).Meant(), Duvet(0, -360, 1300, 620, Color.Blue), Pic("cat sleeps", 0, 430, 620), Pic("dog sleeps", 130, -20, 760))),
        ];
        // The index sets the place: (i - 1) * 640 puts cats at -640, both at 0 and dogs at 640. It
        // must fit the seesaw, where the cat sits on the left and the dog on the right. "both" has
        // to stay in the middle, as index 1 gets a layout of its own.
        string[] sides = ["cats", "both", "dogs"];
        // Cards and their nodes are made from the same rows in the same order, and so are the
        // ends. Each end holds a hidden picture of every reason, with a cross of its own for a
        // wrong answer. They sit on the inner side of the animals, 215 to the right for cats and
        // 215 to the left for dogs, and at y 390 above both. The answer to a question is the card
        // and the end with a comma between, as in "soap,cats".
        var part = new C12_L14_V8
        {
            dragItems = [.. reasons.Select(r => new Card { _identifier = r.Name, _sprite = r.Picture, _rightdescription = r.Right, _rightaudio = Spoken(r.Right) })],
            dragItemList = [.. reasons.Select(r => DragCard(r.Name, 270, 230, r.Picture))],
            slotItems = [.. sides.Select(side => new Card { _identifier = side })],
            slotItemList = [.. sides.Select((side, i) => Group(side, (i - 1) * 640, -60, 600, 620,
            [
                new Shape { Color = Color.Clear },
                // Beside the animals, or above both.
                .. reasons.Select(r => Later(r.Name, Group("", (1 - i) * 215, i == 1 ? 390 : 200, 200, 200, Pic(r.Picture, 0, 0, 200), Later("wrong", Pic("❌", 0, 0, 150))))),
            ]))],
            problems = [.. reasons.Select(r => Ask(r.Line, $"{r.Name},{r.Side}", r.Wrong))],
        };
        // Only the end where a reason belongs gets its scene; at the other two ends the reason has
        // its picture and the cross. The ends are looked up by name, so this comes after the part
        // is built, and a Side that isn't among the sides would make First throw. The scene is the
        // same node that is listed again near the end of the method.
        foreach (var reason in reasons) part.slotItemList.First(end => end.Name == reason.Side)[reason.Name].Add(new ComesAlive { Does = reason.Page, Stays = false });
        // All homes lie on one spot, which works because FewAtOnce lets out one card at a time.
        // They are put into an array since they are used twice, in the scene and by FewAtOnce. A
        // query left open would make new homes for the second use, and the cards would belong to
        // homes that aren't in the scene.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card, 0, 380).Sized(1.1f).AsThing())];
        // There is one place for each question, six for six reasons, in the same order. The index
        // of a place is also the number of reasons already sorted, and these are summed with 1 for
        // dogs, -1 for cats and 0 for both. From the first question to the last that gives 0, 1,
        // 2, 1, 1, 0, so the dogs' end sinks, comes up again and is level at the end. A new reason
        // needs a new place.
        Backdrop[] places = [new(Place.Park), new(Place.SchoolYard), new(Place.Beach), new(Place.Garden, Mood.Evening), new(Place.Farm, Mood.Evening), new(Place.Snow)];
        // Whoever has more reasons sits lower.
        return On(Place.Park, Scene(part,
        [
            WithEachQuestion(places.Select((place, i) => AsOne(Landscape(place, 1.5f, 0, 50), Box(0, 500, 12, 160, 6, "#B97B45"), Seesaw(reasons.Take(i).Sum(r => r.Side == "dogs" ? 1 : r.Side == "cats" ? -1 : 0))))),
            .. part.slotItemList,
            // All reasons so far.
            Group("list", 0, 0, 0, 0, reasons.Select((r, i) => Later(AsOne(Box(215 + i * 104, 466, 96, 96, 24, "#FFFDF5", "#E6ECF6"), Pic(r.Picture, 215 + i * 104, 466, 80).Floating())))),
            .. homes,
            FewAtOnce.Of(part.dragItemList, homes, atOnce: 1),
            WithEachQuestion(reasons.Select(reason => AsOne(Later(reason.Page)))),
        ]));

        // The number is how many more reasons the dogs have than the cats, so it may be negative.
        // Each one turns the board by 4.5 degrees: 2 gives -9, and the right end with the dog goes
        // down; -1 would give 4.5 and lower the cat. The foot is outside the group of the board,
        // so it stands still while the animals tilt with their plank.
        static Node Seesaw(int dogs) => AsOne(
            Cut("M 0 -130 L 210 130 H -210 Z", 30, "#F2554F", "#B93A3A").At(0, -360),
            Group("board", 0, -240, 0, 0,
                Pic("cat sits", -690, 330, 720).Floating(), Pic("cat laughs", -165, 290, 640), Pic("dog laughs", 165, 290, 640), Pic("dog sits", 690, 330, 720).Floating(),
                Plank(0, 0, 1840, 60), Box(-690, 34, 360, 34, 17, "#F2709C"), Box(0, 34, 620, 34, 17, "#8A62C8"), Box(690, 34, 360, 34, 17, "#FFC93C")).Turned(dogs * -4.5f));
    }

    /// <summary>
    /// Each page has a text, the name of the right photo and a scene with named spots. The first
    /// piece in a spot is what is seen at the start, and those after it show what comes of the
    /// right answer. Others gives a different name to those who aren't meant. Ten pages are asked,
    /// and the ten strings below name the three photos that hang beside each right one, so a string
    /// must not hold its own answer. "later" picks the second page with the same word: "fair" is
    /// the cake-cutters' garden, and "later fair" is the slide.
    /// </summary>
    public Node V9()
    {
        // Left of the photos Hugo climbs.
        var quiz = AskOnPages(Place.Theatre, "mouse", new QuestionPage[]
        {
            new("Both say yes, and both are happy.", "agree",
                View(Place.Park, Mood.Day, 1.2f,
                    Spot("agree", -380, -20, 760, 760,
                        AsOne(Friend("pip", -570, Pose.Cheer, 1.25f, -400), Friend("mei", -190, Pose.Cheer, 1.15f, -400), Says("Yes!", -560, 335, 290), Says("Yes!", -200, 315, 290)),
                        Friend("pip", -570, Pose.Jump, 1.15f, -400), Friend("mei", -190, Pose.Jump, 1.05f, -400), Says("Yes!", -500, 325, 270), Says("Yes!", -190, 325, 270)),
                    Others("argue", 480, Quarrel("fox", "rabbit", "🧣", 505, .85f)))),
            new("Melon for him, ice cream for her, and both are smiling.", "disagree",
                View(Place.Beach, Mood.Day, 1.4f,
                    Others("argue", -430, Quarrel("bear", "zarir", "🍉", -400, .85f)),
                    Spot("disagree", 500, -20, 720, 700,
                        AsOne(Friend("mei", 310, Pose.Hold, 1.2f, -400, "🍦").Feels(Feeling.Friendly), Pic("🍦", 310, -90, 330), Friend("jun", 690, Pose.Hold, 1.15f, -400, "🍉").Feels(Feeling.Friendly)),
                        Friend("mei", 310, Pose.Eat, 1.2f, -400, "🍦").Feels(Feeling.Yummy), Friend("jun", 690, Pose.Eat, 1.15f, -400, "🍉").Feels(Feeling.Yummy)))),
            new("They're as loud as two trumpets.", "argue",
                View(Place.Library, Mood.Evening, 1.5f,
                    Spot("argue", -380, -20, 760, 720, AsOne(Quarrel("fox", "rabbit", "📕", -400, 1), Says("Mine!", -570, 300, 300), Says("Mine!", -210, 330, 300)),
                        AsOne(Friend("fox", 1, Pose.PlayTheTrumpet, 1.1f, -400)).At(-400, 0), Friend("rabbit", -160, Pose.PlayTheTrumpet, 1.05f, -400).FacingRight(), Pic("📖", 460, -100, 200).Moves(400, 330, .2f, .8f).Turns(200, .2f, .8f)),
                    Others("agree", 560, Friend("owl", 390, Pose.Read, 1.15f, -400), Friend("pip", 730, Pose.Read, 1.15f, -400)))),
            new("She's taking the small cup and leaving the big one.", "prefer",
                View(Place.Kitchen, Mood.Day, 1.7f,
                    Spot("prefer", -380, -60, 760, 640, AsOne(Pic("🥤", -190, -90, 600), Friend("mouse", -560, Pose.Hold, 1.45f, -400, "🥤")),
                        Friend("mouse", -560, Pose.Drink, 1.45f, -400, "🥤"), Pic("🥤", -190, -90, 600), Friend("snail", -190, Pose.Cheer, .8f, 170).Floating().Comes(.4f).Meant()),
                    Others("against", 540, Friend("rabbit", 540, Pose.Refuse, 1.3f, -400).AtIt().Feels(Feeling.Angry)))),
            new("One cuts, and the other chooses.", "fair",
                View(Place.Garden, Mood.Evening, 1.4f,
                    Others("unfair", -450, Friend("panda", -620, Pose.Hold, 1.2f, -400, "whole-pizza"), Friend("snail", -290, Pose.Stand, 1, -400).Feels(Feeling.Sad)),
                    Spot("fair", 460, -20, 840, 720,
                        AsOne(Friend("fox", 180, Pose.Hold, 1.15f, -400, Knife).FacingRight(), Friend("rabbit", 770, Pose.Think, 1.1f, -400), Table(475, -420, 330, 220), Pic("🍕", 400, -130, 170), Pic("🍕", 550, -130, 170)),
                        Friend("fox", 180, Pose.Eat, 1.15f, -400, "🍕").FacingRight(), Friend("rabbit", 770, Pose.Eat, 1.1f, -400, "🍕"), Table(475, -420, 330, 220), Pic(Knife, 475, -150, 230)))),
            new("He's holding up his paw: no homework on the moon!", "against",
                View(Place.Space, Mood.Day, 1.3f,
                    Spot("against", -380, -20, 760, 740, AsOne(Friend("bear", -500, Pose.Refuse, 1.35f, -410).AtIt().FacingRight().Feels(Feeling.Angry), Pic("📚", -130, -60, 280)),
                        Friend("bear", -500, Pose.Refuse, 1.35f, -410).AtIt().FacingRight().Feels(Feeling.Proud), Pic("📚", -130, -60, 280).Moves(60, 330, .2f, 1.3f).Turns(200, .2f, 1.3f)),
                    Others("agree", 560, Friend("robot", 390, Pose.Read, 1.1f, -400), Friend("jun", 740, Pose.Read, 1.1f, -400)))),
            new("Yesterday it was cats, and today it's hamsters!", "change your mind",
                View(Place.Farm, Mood.Evening, 1.6f,
                    Others("prefer", -480, Friend("fox", -600, Pose.Clap, 1.2f, -400), Friend("🐕", -290, Pose.Sit, 1.05f, -400)),
                    Spot("change your mind", 430, -20, 860, 740,
                        AsOne(Friend("🐈", 730, Pose.Sit, 1.05f, -400).Feels(Feeling.Surprised), Friend("panda", 430, Pose.Think, 1.25f, -400), Pic(Hugo, 120, -200, 400)),
                        Friend("🐈", 740, Pose.Sit, 1.05f, -400).Feels(Feeling.Angry), Friend("panda", 430, Pose.Beckon, 1.25f, -400), Pic("hamster laughs", 120, -130, 620).Bobs(0, 70, .2f), Pic("❤️", 120, 150, 170).Comes(.2f)))),
            new("\"I don't agree, because dogs can help people.\"", "disagree",
                View(Place.Street, Mood.Day, 1.3f,
                    Spot("disagree", -330, -20, 900, 700,
                        AsOne(Friend("fox", -710, Pose.Explain, 1.2f, -400), Friend("🐕", -400, Pose.Walk, 1.1f, -400), Pic("🎒", -380, -50, 230), Friend("rabbit", 40, Pose.Hold, 1.05f, -400, "🐈").Feels(Feeling.Friendly)),
                        Friend("fox", -710, Pose.Cheer, 1.2f, -400), Friend("🐕", -400, Pose.Walk, 1.1f, -400), Pic("🎒", -380, -50, 230).Bobs(0, 40, .2f), Friend("rabbit", 40, Pose.Hold, 1.05f, -400, "🐈").Feels(Feeling.Friendly)),
                    Others("argue", 620, Quarrel("jun", "mei", "☂️", 580, .76f)))),
            new("Everybody gets one turn, even Snail.", "fair",
                View(Place.SchoolYard, Mood.Evening, 1.4f,
                    Others("unfair", -540, AsOne(InRows(5, 5, 130, 0, -540, -330).Select((at, i) => Pic(i % 2 == 0 ? "⚽" : "🏀", at.X, at.Y, 170))), AsOne(SideBySide(4, 130).Select((x, i) => Pic(i % 2 == 0 ? "🏀" : "⚽", -540 + x, -225, 170))), Friend("bear", -540, Pose.SitOnTheGround, 1, -190).Feels(Feeling.Proud).Meant()),
                    Spot("fair", 370, 0, 1060, 760,
                        AsOne(Pic("scenery/slide", 60, 0, 940), Friend("snail", 60, Pose.Stand, .8f, 90).Meant(), Friend("pip", 470, Pose.Stand, 1.2f, -400), Friend("mouse", 720, Pose.Stand, 1.25f, -400)),
                        Pic("scenery/slide", 60, 0, 940), Friend("snail", 60, Pose.Cheer, .8f, 90).Floating().Moves(225, -170, .2f, 1).Meant(), Friend("pip", 470, Pose.Clap, 1.2f, -400), Friend("mouse", 720, Pose.Clap, 1.25f, -400)))),
            new("\"There are socks on your ear.\" \"You're right about that!\"", "agree",
                View(Place.Bedroom, Mood.Evening, 1.5f,
                    Others("disagree", -470, Friend("zarir", -670, Pose.Hold, 1.1f, -400, "🍩"), Friend("mei", -250, Pose.Hold, 1.1f, -400, "🍉")),
                    Spot("agree", 470, -20, 800, 740,
                        AsOne(Friend("owl", 270, Pose.PointUp, 1.25f, -400).FacingRight(), Friend("fox", 690, Pose.Listen, 1.15f, -400), Pic("🧦", 620, 230, 170)),
                        Friend("owl", 270, Pose.Laugh, 1.25f, -400).FacingRight(), Friend("fox", 690, Pose.Head, 1.15f, -400).Feels(Feeling.Surprised), Pic("🧦", 620, 230, 170).Moves(470, 330, .2f, .6f).Turns(160, .2f, .6f)))),
            // Nobody asks for these. They hang beside the last ones.
            new("", "dog lovers", View(Place.Park, Mood.Evening, 1.3f,
                Spot("dog lovers", 0, -20, 780, 780, AsOne(Friend("pip", -190, Pose.Cheer, 1.15f, -400), Friend("mei", 190, Pose.Cheer, 1.05f, -400), Friend("🐕", 0, Pose.Sit, .85f, -410), Says("Yes!", -180, 315, 270), Says("Yes!", 180, 295, 270))))),
            new("", "one sock", View(Place.Bedroom, Mood.Day, 1.4f, Spot("one sock", 0, -60, 900, 700, Quarrel("bear", "mouse", "🧦", 0, .95f)))),
            new("", "two hats", View(Place.Room, Mood.Evening, 1.4f,
                Spot("two hats", 0, 0, 800, 860, AsOne(Friend("pip", -170, Pose.PointUp, 1.05f, -400), Friend("jun", 190, Pose.PointUp, .95f, -400), Pic("🎩", -180, 320, 190), Pic("👒", 190, 310, 210))))),
        }.AsPhotos(Place.Theatre, -835,
            "argue, prefer, fair",
            "argue, fair, against",
            "agree, prefer, change your mind",
            "change your mind, against, fair",
            "disagree, against, agree",
            "later disagree, prefer, argue",
            "agree, later fair, against",
            "dog lovers, later agree, fair",
            "change your mind, later agree, disagree",
            "one sock, prefer, two hats"));
        // With each answer Hugo is a step nearer to the chalk.
        quiz.Add(AsOne(Box(-925, 0, 14, 760, 6, "#B97B45"), Box(-855, 0, 14, 760, 6, "#B97B45"), AsOne(SideBySide(10, 72).Select(y => Box(-890, y, 70, 12, 6, "#E0A25E")))));
        // Ten nodes are made, one for each answer, and each is tied to its number. They rise by
        // 72, the distance between the rungs, so Hugo climbs one rung at a time, from y -318 after
        // the first answer to 330 after the tenth. The count starts at 1, as nothing has been
        // climbed before an answer. If the number of questions changes, this loop, the rungs and
        // the height of the ladder have to change with it.
        for (var i = 1; i <= 10; i++) quiz.Add(Group("Hugo", -890, -390 + i * 72, 0, 0, Pic(Hugo, 0, 0, 130)).With(answer: i));
        // The ladder and Hugo's steps are in the quiz by now, so the counter is put round the
        // whole of it. The scene given here is for the end: the class laughs, the owl gasps, and
        // the white stick over Hugo's picture is the chalk he was climbing to. It comes after him
        // in the list, or he would hide it. The mouse, who led the quiz, has the last word.
        return WithCounter(quiz, View(Place.Classroom, Mood.Evening, 1.5f, Friend("rabbit", -770, Pose.Laugh, 1.15f, -440), Friend("fox", 810, Pose.Laugh, 1.1f, -440), Friend("owl", -430, Pose.Mouth, 1.2f, -440).Feels(Feeling.Surprised), Friend("mei", 420, Pose.Laugh, 1, -440), NearTable(-205), Pic(Full, 0, 0, 560), Box(20, 25, 170, 34, 12, Color.White, "#DDE3EF").Turned(8), new Confetti()))
            .Ends("mouse", "We all agree: Hugo has eaten the chalk!");
    }
}
