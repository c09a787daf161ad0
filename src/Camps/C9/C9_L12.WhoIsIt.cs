/*
 * Builds question pages and a story in which people are told apart by what they carry, wear or do.
 * V4, V8 and V9 pair a line and an answer with a page of Spots; the answer repeats the name of a
 * Spot on that page. V6 asks nothing to be tapped: it is a run of spoken lines with a picture for
 * each. Somebody turns a name into a Spot, drawing the person through Stands, and LongDog supplies
 * an outsized drawing for V4.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Two are alike but for what they have; and who sits on the train?
public sealed partial class C9_L12
{
    /// <summary>
    /// The Spot's name is also the key that Stands looks up in People, so a misspelt name throws
    /// KeyNotFoundException while the page is built. x serves both Spot and figure, which keeps
    /// them in line when one is moved.
    /// </summary>
    static Node Somebody(string who, float x, float size = 1.05f, float width = 420) => Spot(who, x, -110, width, 580, Stands(who, x, size, -410));

    /// <summary>
    /// The number after x means width here but size in the other overload; only the function that
    /// follows picks this one. Stands is called twice because People holds factories: does works on
    /// a second figure and leaves the waiting one as it was. The pieces in with follow that second
    /// figure.
    /// </summary>
    static Node Somebody(string who, float x, float width, Func<Node, Node> does, params IEnumerable<IPiece?> with) =>
        Spot(who, x, -110, width, 580, Stands(who, x, 1.05f, -410), [does(Stands(who, x, 1.05f, -410)), .. with]);

    // His head is here, and his tail is out of the picture: twelve pairs of hind legs follow each other.
    static Node LongDog(float x, float y, int legs = 12)
    {
        // The picture is 420 wide and measured from its middle, so it runs from -210 to 210. The
        // strip from cut to hind holds the hind legs and is the one repeated; step is its width,
        // 62.
        const float size = 420, cut = 76, hind = 138, step = hind - cut;
        // Shows just the columns from..to: the group is as wide as the slice, and the picture
        // inside is pushed back by the slice's middle. For 76 to 139 the group sits at 107.5 and
        // the picture at -107.5, so without shift the dog stays where he was.
        static Node Part(float from, float to, float shift = 0) => Group("part", (from + to) / 2 + shift, 0, to - from, size, new Mask(), Pic("🐕", -(from + to) / 2, 0, size).Floating());
        // With 12 legs the strips cover 76..139, 138..201 and so on up to 758..821, and the rear
        // end, shifted by 11 * 62 = 682, runs from 820 to 892. The + 1 makes neighbours overlap by
        // one unit, so no gap shows. With 0 legs the rear still meets the front at 76; a negative
        // count makes Enumerable.Range throw.
        return AsOne([.. Enumerable.Range(0, legs).Select(i => Part(cut, hind + 1, i * step)), Part(-size / 2, cut + 1), Part(hind, size / 2, (legs - 1) * step)]).At(x, y - 230);
    }

    public Node V4()
    {
        // The last text of a page is its reply, and the second must equal the name of one of its
        // Spots. Dog woman is built without Somebody because her two states need different dogs, 6
        // pairs of legs and then 12. LongDog stands 230 below its y, so Moves repeats -230 to keep
        // him level on his way from 440 to -480.
        QuestionPage[] pages =
        [
            new("Who is the boy with the big red balloon?", "balloon boy", View(new(Place.Playground), 1.2f, 0, 20,
                Somebody("boy", -330),
                Somebody("balloon boy", 400, 480, boy => boy.Moves(400, -200, .2f, 1.4f), Pic("🍃", 640, -60, 190).Floating().Comes(.9f))), "It was in a tree all night."),
            new("Who is the woman with the long dog?", "dog woman", View(new(Place.Park), 1.2f, 0, 20,
                Somebody("pushchair woman", -400, width: 560),
                Spot("dog woman", 330, -110, 700, 580, AsOne(Friend("👩🏾", 190, Pose.Stand, 1, -410), LongDog(420, 0, 6)), Friend("👩🏾", 190, Pose.Wave, 1, -410), LongDog(440, 0).Moves(-480, -230, .3f, 1.6f))), "His tail comes home later."),
            new("Who is the man with the nest in his beard?", "beard man", View(new(Place.Garden), 1.4f, 0, 40,
                Somebody("newspaper man", -380),
                Somebody("beard man", 400, 460, man => man.Wobbles(3, .2f, .4f), Pic("🐦", 640, 460, 200).Floating().Moves(440, 250, .1f, .8f), Pic("💤", 680, 330, 170).Floating().Comes(1))), "Shh! They're asleep."),
            new("Who is the man in the fast wheelchair?", "wheelchair man", View(new(Place.Street), 1.1f, 0, 20,
                Somebody("man", -400),
                Somebody("wheelchair man", 400, 560, man => man.Moves(-1500, -410, .2f, 1), Pic("💨", 480, -200, 420).Floating().Comes(.4f))), "He's never late."),
            new("Who is the girl in rain boots on a sunny day?", "boots girl", View(new(Place.Hills), 1.2f, 0, 20,
                Somebody("girl", -380),
                Somebody("boots girl", 400, 460, girl => girl.Bobs(0, 130, .2f), Pic("💦", 130, -260, 300).Floating().Comes(.8f), Pic("💦", 680, -260, 300).Floating().Mirrored().Comes(.8f))), "There's always a puddle."),
            new("Who is the boy with the big headphones?", "headphones boy", View(new(Place.Playground, Mood.Evening), 1.4f, 0, 40,
                Somebody("skateboard boy", -380),
                Somebody("headphones boy", 400, 480, boy => boy.Wobbles(12, .1f, .3f).Wobbles(12, 1, .3f), Pic("🎶", 700, 230, 260).Floating().Comes(.1f))), "Pardon? What?"),
        ];
        Node[] people = [.. pages.SelectMany(page => page.Spots)];
        string[] replies = [.. pages.Select(page => page.Reply!)];
        // problems, ansText and errAudio have one entry per question, in page order, while items
        // and itemObjs have one per person and must keep the same order as each other. The two
        // groups meet through names: _identifier has to equal the answer given to Ask.
        var part = new C9_L12_V4
        {
            problems = [.. pages.Select(page => Ask(page.Line, page.Answer))],
            items = [.. people.Select(person => new TapItem { _identifier = person.Name })],
            itemObjs = people,
            ansText = replies,
            ansAudio = Spoken(replies, "pip"),
            errAudio = [.. pages.Select(_ => Spoken("Nope, you've got the wrong person!"))],
        };
        return On(Place.Playground, Scene(part, new Approach { Enough = 0 }, WithEachQuestion(pages.Select(page => page.Page)).Fill()));
    }

    // Soup, a banana skin and a tomato: who was it?
    public Node V6()
    {
        static Node Dining(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Restaurant), zoom, 0, 40, with);
        // Everything hangs on x, the middle of the table. For x = 180 the cloth reaches from -290
        // to 650; Jun at 230 is listed before it and so sits behind it, while his shoe at 700,
        // listed after it, sticks out on the right.
        static Node Cloth(float x) => AsOne(Box(x - 400, -240, 50, 380, 10, "#C98E5C"), Box(x + 400, -240, 50, 380, 10, "#C98E5C"), Box(x, -105, 940, 120, 10, "#F7F9FC", "#D8E0EC"), Oval(x, -50, 960, 130, Color.White, "#EEF2F8"), Pic("🍽️", x - 230, -30, 260).Floating(), Pic("🌷", x + 250, 60, 230).Floating());
        // Each entry is the spoken line and then its picture. The noodles get their shape from
        // their index, and odd ones are 60 longer: noodle 0 ends at -110, noodle 1 at -170.
        return Story(
            ([("mum surprised", "Who's the man with soup on his sunglasses?")], Dining(1.5f,
                Friend("mum", -560, Pose.Point, 1.15f, -420),
                Friend(Waiter, 260, Pose.Shrug, 1.35f, -450).OnFace(Pic("🕶️", 0, 0, 0), 0, .68f),
                AsOne(new[] { -90, -30, 40, 100 }.Select((x, i) => Stroke($"M 0 0 Q {30 - i * 20} -60 {i * 12 - 10} {-110 - i % 2 * 60}", 16, "#FFD98A", "#F0B95A").At(150 + x, 300))), AsOne(new[] { -60, 20, 90 }.Select((x, i) => Oval(150 + x, 170 - i % 2 * 60, 34, 54, "#F08A3C").Moves(150 + x, 90 - i % 2 * 60, .4f, 2))), Pic("🥕", 330, 400, 110).Floating())),
            ([("dad surprised", "That's the waiter. And who's the boy under the table?")], Dining(1.3f,
                Friend("dad", -600, Pose.Point, 1.1f, -420),
                Friend("jun", 230, Pose.SitOnTheGround, .62f, -430).Feels(Feeling.Shy), Cloth(180),
                Pic("👟", 700, -370, 190))),
            ([("mum laughs", "He's the boy with the banana skin.")], Dining(1.8f,
                Friend("jun", 230, Pose.Hold, 1.45f, -470, "banana-skin").Feels(Feeling.Shy),
                Friend("mum", -560, Pose.Laugh, 1.15f, -420))),
            ([("dad worried", "Isn't that our boy?")], Dining(1.2f,
                Friend("mum", -620, Pose.Stand, 1, -410), Friend("dad", -230, Pose.Think, 1.05f, -420),
                Friend("jun", 640, Pose.Crawl, .9f, -400).Moves(1300, -400, .6f, 2))),
            ([("jun shy", "No, no. I'm the boy with the sorry face.")], Dining(2.2f, Friend("jun", 0, Pose.Beg, 1.9f, -760).Feels(Feeling.Shy).Meant())),
            ([($"{Waiter} laughs", "And I'm the man with the tomato hat!")], Dining(1.4f,
                Friend(Waiter, 0, Pose.Cheer, 1.2f, -430, wears: "🍅"),
                Friend("mum", -620, Pose.Laugh, 1.05f, -420), Friend("dad", 600, Pose.Laugh, 1.05f, -420)))).Speaks(Waiter, with: "zarir");
    }

    // On the evening of the great film everybody forgets something.
    public Node V8()
    {
        // These four are built ahead because each is needed twice: as a piece of its page and as
        // the node that an Instead points to. A second call to Friend there would make another
        // node, one that isn't on the page.
        Node star = Friend("👧🏽", -620, Pose.Eyes, 1.15f, -410), baby = Friend("👩🏼", -620, Pose.Pull, 1.05f, -410), bored = Friend("👨🏽", -620, Pose.Think, 1.1f, -410), waits = Friend("👩🏾", -620, Pose.SitOnTheGround, 1.1f, -410);
        // Wrong things have it => it and so add nothing of their own; the right one changes
        // itself, and the pieces after it complete the scene. Times belong together: the
        // sunglasses move with .1 and .4 and leave at .5, the sum of both. The answer crowd is a
        // Spot's name, while Crowd names the picture.
        return By(new C9_L12_V8(), () => AskOnPages(Place.Theatre, "jun",
            new("Film stars wear them, even at night.", "sunglasses", View(new(Place.Street, Mood.Night), 1.2f, 0, 20,
                Box(0, -420, 2000, 190, 0, "#D8394F", "#A9243B"), star,
                Spot("headphones", "🎧", -60, -180, 420, it => it),
                Spot("sunglasses", "🕶️", 520, -180, 480, it => it.Moves(-620, 100, .1f, .4f).Leaves(.5f), new Instead { of = star }, Stands("sunglasses girl", -620, 1.15f, -410), Pic("📸", -130, 260, 260).Floating().Comes(.5f), Pic("✨", -330, 330, 230).Floating().Comes(.7f)))),
            new("The baby sleeps in it, and Mum pushes.", "pushchair", View(new(Place.Park, Mood.Evening), 1.3f, 0, 40,
                baby,
                Spot("wheelchair", PictureOf("wheelchair"), -240, -160, 440, it => it),
                Spot("pushchair", "pushchair", 520, -150, 520, it => it.Wobbles(6, .2f).Wobbles(6, 1), new Instead { of = baby }, Friend("👩🏼", 130, Pose.Push, 1.05f, -410).AtIt(), Friend("👶🏻", 520, Pose.Sleep, .45f, -60).Floating(), Pic("💤", 680, 230, 230).Floating().Comes(.3f)))),
            new("Only you can hear the song.", "headphones", View(new(Place.Station), 1.3f, 0, 40,
                bored,
                Spot("sunglasses", "🕶️", -60, -190, 430, it => it),
                Spot("headphones", "🎧", 500, -170, 460, it => it.Leaves(.1f), new Instead { of = bored }, Stands("headphones man", -560, 1.15f, -410).Wobbles(9, .2f).Wobbles(9, 1), Pic("🎶", -230, 330, 260).Floating().Comes(.2f), Friend("mouse", 520, Pose.Listen, 1.1f, -410)))),
            new("Everybody is pushing, and nobody can move.", "crowd", View(new(Place.Theatre), 1.3f, 0, 60,
                Spot("wheelchair", PictureOf("wheelchair"), -560, -170, 440, it => it),
                Spot("crowd", 320, -80, 900, 760, Pic(Crowd, 320, -60, 960), Friend("fox", 320, Pose.Cheer, .7f, -160).Floating().Feels(Feeling.Surprised).Moves(320, 130, .2f, .4f), Pic(Crowd, 320, -60, 960).Wobbles(3, .1f).Wobbles(3, .8f)))),
            new("Its big wheels turn when your arms push them.", "wheelchair", View(new(Place.Street), 1.2f, 0, 20,
                waits,
                Spot("pushchair", "pushchair", -60, -170, 430, it => it),
                Spot("wheelchair", PictureOf("wheelchair"), 520, -150, 500, it => it.Leaves(.1f), new Instead { of = waits }, Stands("wheelchair woman", 480, 1.2f, -410).Moves(-560, -410, .2f, 1), Pic("💨", 300, -200, 380).Floating().Comes(.8f))))));
    }

    public Node V9()
    {
        // Inside V9 this hides the On that V4 calls. Pieces go from back to front, so the
        // landscape comes first and the passengers last. The window is the gap between two boxes:
        // the wall ends at -360 + 210 = -150, and the roof begins at 470 - 95 = 375. Posts 640
        // apart and 70 wide leave panes of 570.
        static Node On(Place outside, Mood mood, params IEnumerable<IPiece?> passengers) => new Node("page") { With =
        {
            // What is seen through the windows of the train changes with every question.
            Landscape(new(outside, mood), 1.1f, 0, 120),
            Box(0, 470, 1960, 190, 0, "#E8685A", "#D6574A"), Box(0, -360, 1960, 420, 0, "#F3E2C4", "#DCC49B"),
            AsOne(new[] { -960, -320, 320, 960 }.Select(x => Box(x, 120, 70, 620, 10, "#F7F9FC", "#DDE4EF"))),
            Box(0, -165, 1960, 36, 0, "#F7F9FC", "#DDE4EF"),
            AsOne(new[] { -690, -230, 230, 690 }.Select(x => AsOne(Box(x, -170, 340, 300, 60, "#4B8FD6", "#2F68AE"), Box(x, -50, 200, 70, 30, "#F7F9FC", "#D8E2F0"), Box(x, -310, 370, 90, 36, "#5FA3E6", "#3A78C0")))),
            Box(0, 384, 1960, 16, 8, "#F2C14E", "#D69A2D"),
            AsOne(new[] { -800, -560, -80, 80, 640, 860 }.Select(x => AsOne(Box(x, 345, 14, 80, 4, "#8C5A3C"), Stroke("M -36 0 A 36 36 0 1 1 36 0 A 36 36 0 1 1 -36 0", 13, "#FFFFFF", "#D5DCE8").At(x, 272)))),
            passengers,
        } }.Fill();
        // On each page the wrong person is at -300 and the right one at 420 or 480, with widths
        // that keep the Spots apart: in the wheelchair page they cover -580 to -20 and 200 to 760.
        var scene = Closing(By(new C9_L12_V9(), () => AskOnPages(Place.Station, "bear",
            new("Her toy needs wind. It pulls her out of the window!", "kite girl", On(Place.Hills, Mood.Day,
                Somebody("flowers woman", -300), Somebody("kite girl", 420, 520, girl => girl.Moves(520, -180, .2f, 1)))),
            new("He can't hear the driver.", "headphones man", On(Place.Beach, Mood.Day,
                Somebody("newspaper man", -300), Somebody("headphones man", 420, 520, man => man.Wobbles(9, .1f).Wobbles(9, .8f), Pic("🎶", 760, 230, 230).Floating().Comes(.1f)))),
            new("The ramp came down, and he rolled in.", "wheelchair man", On(Place.Mountains, Mood.Day,
                Somebody("dog woman", -300, width: 560), Somebody("wheelchair man", 480, 560, man => man.Moves(330, -410, .1f, .4f), Pic("💨", 800, -200, 260).Floating().Comes(.2f)))),
            new("She has the youngest passenger.", "pushchair woman", On(Place.Farm, Mood.Day,
                Somebody("guitar girl", -300), Somebody("pushchair woman", 420, 620, woman => woman.Wobbles(2, .2f), Friend("👶🏻", 580, Pose.Cheer, .45f, -180).Comes(.1f)))),
            new("Hold on, or he'll fly out of the window!", "balloon boy", On(Place.Sea, Mood.Day,
                Somebody("skateboard boy", -300), Somebody("balloon boy", 420, 480, boy => boy.Moves(480, -230, .2f, 1.4f)))),
            new("She thinks we're in a tunnel.", "sunglasses girl", On(Place.Desert, Mood.Day,
                Somebody("ice cream girl", -300), Somebody("sunglasses girl", 420, 460, girl => girl.Wobbles(4, .2f), Pic("🔦", 720, -100, 300).Floating().Comes(.3f)))),
            new("Something red sits on his head.", "cap boy", On(Place.Forest, Mood.Day,
                Somebody("headphones boy", -300), Somebody("cap boy", 420, 460, boy => boy.Bobs(0, 90, .1f), Pic("🐞", 420, 430, 170).Floating().Comes(.4f)))),
            new("She looks for puddles under the seat.", "boots girl", On(Place.River, Mood.Rain,
                Somebody("kite girl", -300, width: 500), Somebody("boots girl", 420, 460, girl => girl.Bobs(0, 130, .1f), Pic("💦", 130, -260, 280).Floating().Comes(.7f), Pic("💦", 700, -260, 280).Floating().Mirrored().Comes(.7f)))),
            new("You can only see his newspaper and his legs.", "newspaper man", On(Place.Snow, Mood.Day,
                Somebody("beard man", -300), Somebody("newspaper man", 420, 460, man => man.Wobbles(3, .2f), Pic("💤", 640, 260, 200).Floating().Comes(.3f)))),
            new("She's wet, orange and happy.", "Ruby", On(Place.Street, Mood.Rain,
                Somebody("boots girl", -300), Somebody("Ruby", 420, 520, ruby => ruby.Bobs(0, 90, .1f), Pic("💐", 130, -60, 260).Floating().Comes(.4f), Pic("💛", 700, 260, 190).Floating().Comes(.6f)))))),
            Grows.Cake).Ends("fox", "The cake is ready. And here she is!")
            .Farewell(([("fox", "Welcome, Ruby! This cake is for you!")], View(new(Place.Station), 1.3f, 0, 40,
                Grown(Grows.Cake, "fox", 0, -400, 1.5f),
                Friend("fox", -560, Pose.Cheer, 1.1f, -420).Feels(Feeling.Happy),
                Ruby(560, Pose.Cheer, 1.1f, -420))));
        // Runs after Ends and Farewell, so that what they have put directly under scene is hidden
        // too. A child added after this loop would not be.
        foreach (var piece in scene.Children) piece.Hide();
        return scene;
    }
}
