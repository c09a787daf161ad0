/*
 * Builds the first four lessons, V1 to V4, and the scenery they share with the later ones. V1 is a
 * film of pip's speech, V2 shows memories and asks about them, V3 is a song with a picture for
 * each line, and in V4 certificates are brought to the friends who earned them. The picture
 * properties make new nodes at each read, so one picture can hang in several pages at once.
 * Positions grow to the right and upwards, with the floor near -400, while path texts grow
 * downwards. Nodes listed later are drawn over earlier ones, so the order in a list matters.
 */
namespace Kestova.Camps;

// What everybody remembers. Snail is on her way to all of it.
public sealed partial class C12_L24
{
    // She comes in at the edge, later and nearer each time.
    static Node Late(float x, float size = .7f) => Friend("snail", x, Pose.Stand, size, -400).Walks(x < 0 ? x + 60 : x - 60);

    // So high that the sea and whoever bathes there are tiny.
    static Node High(params IEnumerable<IPiece?> with) => View(Place.Sea, Mood.Day, 1,
    [
        Box(0, 60, 2000, 1100, 0, "#5DB8F2", "#E6F7FF"), Flat("water", 0, -480, 2000, 260, "#3FA3E0", 0), Near("long cloud", 700, 60, 420), Near("cloud", 330, -260, 300),
        Bathes("bear", 320, -395, .27f), Bathes("mouse", 740, -385, .36f), Pic("⛵", 90, -330, 90), .. with,
    ]);

    // The water hides all but head and arms.
    static Node Bathes(string who, float x, float y, float size) => AsOne(
        Group("bather", x, y + 200 * size, 640 * size, 400 * size, new Mask(), Friend(who, 0, Pose.Wave, size, (who == "mouse" ? -380 : -460) * size).Looks(-6, 8).Meant()),
        Oval(x, y, 460 * size, 70 * size, "#F4FBFF"), Oval(x, y - 12 * size, 400 * size, 60 * size, "#8FD3F5"));

    // A long ladder leads up to him.
    static Node Trembling(float x) => High(
    [
        .. new[] { -340, -210 }.Select(side => Box(x + side, -270, 24, 480, 8, "#DDE6F5", "#9FB0CC")), .. Enumerable.Range(0, 6).Select(i => Box(x - 275, -450 + i * 72, 130, 18, 6, "#DDE6F5", "#9FB0CC")),
        Box(x - 130, -45, 640, 50, 18, "#5AA5F0", "#2B6FB8"), Friend("fox", x, Pose.Knees, .85f, -20).Trembles().Feels(Feeling.Worried).Meant(), Shaking(x, 65, .85f),
    ]);

    // What shakes there.
    static Node Shaking(float x, float y, float size = 1) => Group("shakes", x, y, 0, 0, new[] { 130, 165 }.SelectMany(away => new[] { -1, 1 }.Select(side => Stroke($"M {side * away} -45 Q {side * (away + 28)} 0 {side * away} 45", 11, Color.White)))).Sized(size);

    // A board that is low, and high enough for him.
    static Node OnTheBoard(float x, float size) => AsOne(Box(x - 150 * size, -310, 50, 240, 10, "#DDE6F5", "#B9C6DC"), Box(x - 30 * size, -190, 460 * size, 46, 18, "#3D8FE0", "#2B6FB8"),
        Friend("fox", x, Pose.Knees, size, -168).Trembles().Meant(), Shaking(x, -168 + 100 * size, size));

    // Head first, over deep water.
    static Node Deep(params IEnumerable<IPiece?> with) => View(Place.Sea, Mood.Day, 1.3f, [.. with, Flat("wave", 0, -440, 2000, 460, "#4FB4EA", 0)]);

    /// <summary>
    /// Deep adds its wave after everything it is given, so the water covers the lower part of the
    /// splash and the fox. The picture has nothing else in it and stays clear in a small frame, as
    /// in V2 and V9.
    /// </summary>
    static Node Diving => Deep(Pic("splash", 0, -130, 620), Friend("fox", 0, Pose.Dive, .95f, -260).Meant());

    // Still in the air, with a laughing face.
    static Node Leaps(string who, float x, float y, float size) => Friend(who, x + 222 * size, Pose.Fly, size, y - 186 * size).Wears(Clothes.Bathing).Feels(Feeling.Laughs).Turned(50).Floating().Meant();

    // So near that the whole sea splashes, and the ducks cheer.
    static Node Dived => Deep(Pic("splash", 0, -190, 1000).Floating(), Leaps("fox", 0, 70, 1.25f),
        Friend("🦆", -720, Pose.Cheer, 1.1f, -290).Meant(), Friend("🦆", 720, Pose.Cheer, 1.1f, -290).Meant());

    /// <summary>
    /// Wears bathing clothes, as the beach asks for. It always shows panda; a call such as
    /// Summer("mei") means a method that takes a name.
    /// </summary>
    static Node Summer => View(Place.Beach, Mood.Day, 1.3f, Friend("panda", -330, Pose.Hold, 1.45f, -420, "🍦").Wears(Clothes.Bathing), Pic("⛱️", 380, -20, 860));

    /// <summary>
    /// The full page, with jun laughing at the side. For frames there is OurDuck.
    /// </summary>
    static Node Duck => View(Place.Classroom, Mood.Day, 1.4f, Friend("🦆", -230, Pose.Cheer, 1.9f, -390), Friend("jun", 520, Pose.Laugh, 1.2f, -400));

    /// <summary>
    /// The duck alone and in the middle, so that nothing is cut off when it is framed. It has to
    /// work in very different sizes: 330 by 260 on the wall in V2, and 980 by 620 in the newspaper.
    /// </summary>
    static Node OurDuck => View(Place.Classroom, Mood.Day, 1.4f, Friend("🦆", 0, Pose.Cheer, 1.9f, -400));

    /// <summary>
    /// At size 1 the cake stays at the height it was drawn for. SnakeCake lowers smaller ones by
    /// (size - 1) * 400 so that they still stand on the floor: at .57 the floor line of -400
    /// shrinks to -228, and the shift of -172 brings it back to -400.
    /// </summary>
    static Node Snake => View(Place.Party, Mood.Evening, 1.5f, Friend("pip", -720, Pose.Mouth, 1.2f, -400), SnakeCake(130, 1));

    // Somebody sits in the icing, and the candles stand round.
    static Node SnakeCake(float x, float size, string who = "🐍") => AsOne(Stretched("🎂", 0, -130, 1000, 620), Friend(who, 20, who == "🐍" ? Pose.Cheer : Pose.Sit, 1.2f, -25).Meant(),
        AsOne(new[] { -400, -310, 320, 410 }.Select(at => Candle(at, 20)))).Sized(size).At(x, (size - 1) * 400);

    /// <summary>
    /// The flame overlaps the wax a little, so there is no gap. The candle ends 55 above y, and the
    /// flame, 80 high with its middle at y + 90, begins at y + 50.
    /// </summary>
    static Node Candle(float x, float y) => AsOne(Box(x, y, 26, 110, 8, "#FFB3C7", "#E5618C"), Pic("🔥", x, y + 90, 80));

    /// <summary>
    /// The size 1.6 is given twice, to the friend and to InSpace. They are equal wherever the two
    /// are used together in this class, so change both or neither.
    /// </summary>
    static Node Moon => View(Place.Space, Mood.Day, 1.2f, Ready(330, 0, 720), Pic("🚩", -640, -190, 420), InSpace(Friend("mouse", -240, Pose.Wave, 1.6f, -390), 1.6f));

    /// <summary>
    /// Scarf has to get the same x as the giraffe, or it hangs beside the neck. It takes no size
    /// and is measured for a giraffe of 1.5, which is also the size beside the scarf in V2.
    /// </summary>
    static Node Giraffe => View(Place.Garden, Mood.Day, 1.2f, Friend("🦒", 160, Pose.Cheer, 1.5f, -400), Scarf(160), Pic("👒", 262, 150, 250), Pic("bitten top hat", -300, -280, 250), Friend("jun", -620, Pose.Head, 1, -400));

    // Three times round her neck.
    static Node Scarf(float x) => AsOne(
    [
        End(x + 64, -170, 300, 4), End(x - 56, -140, 230, -6),
        .. new[] { 86, 14, -58 }.Select((up, i) => Box(x, up, 214, 78, 39, i == 1 ? "#FFD65C" : "#E5484D", i == 1 ? "#E0A92F" : "#B9303A")),
    ]);

    /// <summary>
    /// Both boxes are drawn about zero and the group carries them to their place, so the end turns
    /// about its own middle. The stripe sits below the middle by .22 of the height, 66 for the end
    /// of 300, and so keeps its place on a longer or shorter one.
    /// </summary>
    static Node End(float x, float y, float height, float turn) => Group("end", x, y, 0, 0,
        Box(0, 0, 84, height, 26, "#E5484D", "#B9303A"), Box(0, -height * .22f, 84, 44, 6, "#FFD65C", "#E0A92F")).Turned(turn);

    // The map is upside down, and then somebody comes with tea.
    static Node Lost => View(Place.Snow, Mood.Evening, 1.3f, Friend("fox", -480, Pose.Hold, 1.3f, -400, UpsideDown).Feels(Feeling.Worried),
        Friend("rabbit", 670, Pose.Shoulders, 1.15f, -400).Feels(Feeling.Scared), Friend("🐶", 170, Pose.Hold, 1.35f, -400, "🫖").Comes(2.2f));

    // What somebody thinks of, in a cloud that is as large as the summer. It rises from a head.
    static Node Thought(Node page, float x, float y, float width, float height)
    {
        // Kept apart from the puffs, because its corners are changed before it is laid into the
        // cloud.
        var seen = Photo(page, x, y, width, height);
        // Photo has to bring a Mask, which is what the ! relies on. The radius goes with the
        // height, so a picture 530 high gets 212 and looks nearly round at its ends.
        seen.Get<Mask>()!.Radius = height * .4f;
        // Four puffs go along the lower edge and four along the upper one, with one more at each
        // end. Their heights change from puff to puff so that the edge isn't even: (i + side) % 2
        // gives 1 or 0, and for the very first, 0 - 1, it gives -1, as the remainder keeps its
        // sign in C#. That puff is .37 of the height, the others .42 or .47. The two small ones
        // lead down to the left, towards a head. The picture comes last, so the puffs show only
        // round its rim.
        return AsOne(
        [
            .. new[] { -1, 1 }.SelectMany(side => SideBySide(4, width / 4.6f).Select((at, i) => Puff(x + at, y + side * height * .36f, width / 3, height * (.42f + (i + side) % 2 * .05f)))
                .Append(Puff(x + side * width * .42f, y, width * .26f, height * .72f))),
            Puff(x - width / 2 - 10, y - height / 2 - 20, 90, 74), Puff(x - width / 2 - 85, y - height / 2 - 60, 50, 44), seen,
        ]);
    }

    /// <summary>
    /// Not quite one white: the second colour keeps puffs that overlap from melting into a single
    /// patch.
    /// </summary>
    static Node Puff(float x, float y, float width, float height) => Oval(x, y, width, height, "#FFFFFF", "#F6F9FE");

    // Her speech: one long strip of paper with writing across it, wherever it winds. Its end may be left free.
    static Node Strip(float free, params (float X, float Y, float Wide)[] through)
    {
        // Samples along the middle of the strip. Across points from the middle to one rim, so its
        // length is half the width there, and the other rim is found by turning its sign.
        List<(Vector2 At, Vector2 Across)> along = [];
        // One round for each stretch between two neighbouring points. With fewer than two points
        // there is no stretch, and nothing is sampled.
        for (var i = 0; i < through.Length - 1; i++)
        {
            // The curve looks one point back and two ahead. At the ends these don't exist, so the
            // nearest one is taken again: Of(-1) is the first point, and Of(Length) the last.
            Vector2 Of(int at) => new(through[Math.Clamp(at, 0, through.Length - 1)].X, through[Math.Clamp(at, 0, through.Length - 1)].Y);
            // Twenty samples for each stretch. t stays below 1 because the next stretch begins
            // with that very point at its own 0. The eleven points in V1 make ten stretches and so
            // 200 samples.
            for (var t = 0f; t < 1; t += .05f)
            {
                // A Catmull-Rom curve, which runs through all of its points instead of only near
                // them. At t = 0 everything but 2 * Of(i) falls away, and half of that is Of(i);
                // at t = 1 the terms add up to 2 * Of(i + 1). So the stretches meet without a gap,
                // and without a bend in the rim.
                Vector2 At(float t) => (2 * Of(i) + t * (Of(i + 1) - Of(i - 1)) + t * t * (2 * Of(i - 1) - 5 * Of(i) + 4 * Of(i + 1) - Of(i + 2)) + t * t * t * (3 * (Of(i) - Of(i + 1)) + Of(i + 2) - Of(i - 1))) / 2;
                // The direction, taken from a point just ahead. The two have to differ: if several
                // points in a row lay in the same place, a vector of zero would be normalized, and
                // that gives NaN in the path.
                var way = Vector2.Normalize(At(t + .01f) - At(t));
                // The direction turned by a quarter to the left. Going right, (1, 0) becomes (0,
                // 1), and at a width of 100 Across is (0, 50). The width changes evenly between
                // the two points, so the strip gets thinner little by little on its way to the
                // door.
                along.Add((At(t), new Vector2(-way.Y, way.X) * float.Lerp(through[i].Wide, through[i + 1].Wide, t) / 2));
            }
        }
        // Paths grow downwards and positions upwards, so y is turned over here. All sums before
        // this are done in positions; turning earlier would mix the two.
        static string To(Vector2 at) => Point(at.X, -at.Y);
        // Two rims, first the one on the left of the way and then the one on the right, both from
        // start to end.
        var rims = new[] { 1, -1 }.Select(side => along.Select(a => To(a.At + side * a.Across)).ToArray()).ToArray();
        List<string> lines = [];
        // Measured from sample to sample, in the same way as gone below, so the two can be
        // compared at the end of the strip.
        var length = along.Zip(along.Skip(1), (a, b) => Vector2.Distance(a.At, b.At)).Sum();
        // The first line of writing comes no sooner than 40 from the start, which leaves a margin.
        float gone = 0, next = 40;
        // Begins at 1, because each step measures the way from the sample before.
        for (var i = 1; i < along.Count; i++)
        {
            gone += Vector2.Distance(along[i - 1].At, along[i].At);
            // Leaves out samples that are too near to the last line, and those in the free end.
            // With free = 0, as in V1, the writing goes on to the end; with 200 it would stop 200
            // before it. gone has already been added to, so skipping loses no distance.
            if (gone < next || gone > length - free) continue;
            // Counted from where the line really is, not from where it was due, so two lines are
            // never nearer than 34. With samples 12 apart the first line comes at 48 and the
            // second, due at 82, at 84.
            next = gone + 34;
            // A line goes from .66 on one side to .66 on the other, which leaves a margin at both
            // rims. Count is read before the line is added, so the fourth, the eighth and so on
            // are the short ones that stop just past the middle, like the end of a paragraph.
            lines.Add($"M {To(along[i].At + along[i].Across * .66f)} L {To(along[i].At - along[i].Across * (lines.Count % 4 == 3 ? .1f : .66f))}");
        }
        // The outline runs along one rim and back along the other. Without Reverse it would jump
        // from the end to the start and cross itself. The rims are drawn over the paper and the
        // writing over both.
        return AsOne([Cut($"M {string.Join(" L ", rims[0].Concat(rims[1].Reverse()))} Z", 8, "#FBDDAE", "#F3C58C"), .. rims.Select(rim => Stroke($"M {string.Join(" L ", rim)}", 6, "#D99F5F")), .. lines.Select(line => Stroke(line, 9, "#C98A55"))]);
    }

    // She stands on a box, and the strip falls from her hands.
    static Node Reads(float x, Feeling feels) => AsOne(Box(x, -335, 330, 150, 16, "#D98B4C", "#A9652F"), Friend("pip", x, Pose.Hold, 1.1f, -262, "📜").Feels(feels).Meant());

    /// <summary>
    /// The same listener on either side of pip, in one size, so the pair in V1 stays even.
    /// </summary>
    static Node Listens(string who, float x) => Friend(who, x, Pose.Stand, 1.1f, -400).Feels(Feeling.Surprised);

    /// <summary>
    /// An array, so it can be spread into a page beside others. The microphone comes last and
    /// reaches down to -170, over the top of its stand at -115, so the two look joined.
    /// </summary>
    static Node[] Microphone => [Box(330, -280, 22, 330, 8, "#8A93A8"), Oval(330, -430, 190, 40, "#5E6780"), Pic("🎤", 330, -40, 260).Mirrored()];

    /// <summary>
    /// 0 is the beginning by day, and any other number gives the night with the whole strip. The
    /// points of the strip run from pip's hands along the floor to the door, while their widths
    /// fall from 150 to 14: that makes it look far away at the end. It follows the friends in the
    /// list and so lies in front of their feet.
    /// </summary>
    static Node Speaks(int part) => part switch
    {
        0 => View(Place.Party, Mood.Day, 1.1f, [Friend("pip", -200, Pose.Hold, 1.55f, -410, "📜").Feels(Feeling.Proud), .. Microphone]),
        // From her hands it rolls over the floor and out of the door, past all of them.
        _ => View(Place.Party, Mood.Night, 1.1f,
        [
            Doorway(480), Friend("bear", -330, Pose.Stand, 1.1f, -270).Feels(Feeling.Surprised), Friend("mouse", 60, Pose.Stand, 1.3f, -270).Feels(Feeling.Surprised),
            Reads(-740, Feeling.Proud),
            Strip(0, (-745, -168, 150), (-740, -260, 135), (-640, -335, 105), (-400, -335, 100), (-100, -325, 100), (200, -335, 95), (360, -322, 88), (450, -260, 66), (470, -195, 42), (425, -145, 26), (440, -105, 14)),
        ]),
    };

    /// <summary>
    /// Thirteen scenes, each with its spoken line and its picture. By gets a function, not a
    /// finished film. Everybody is told to make room where somebody stands in the middle in front
    /// of them, as in the last two scenes; without it, pip would cover the friends behind her. In
    /// the ninth scene the door has to be empty, because snail comes through it in the next.
    /// </summary>
    public Node V1() => By(new C12_L24_V1(), () => Film(
        ([("pip happy", "Dear friends, I've learnt a speech.")], Speaks(0)),
        ([("pip proud", "It's very long!")], Speaks(1)),
        ([("pip worried", "It begins with … with …")], View(Place.Party, Mood.Evening, 1.9f, Friend("pip", -200, Pose.Think, 2, -520), Pic("📜", 420, -100, 480).Floating().Moves(520, 100, .4f, 2.2f).Moves(1400, 480, 2.8f, 1).Turns(40, .4f, 2.6f))),
        ([("pip scared", "I've forgotten it!")], View(Place.Party, Mood.Evening, 1.2f, [Listens("fox", -690), Listens("bear", 690), Friend("pip", -60, Pose.Head, 1.65f, -420), .. Microphone])),
        ([("pip surprised", "But I can see you all.")], Page(Place.Party, Everybody(Pose.Wave, Pose.Clap))),
        ([("pip happy", "Fox, we dived together.")], Deep(Pic("splash", -40, -190, 1000).Floating().Comes(1), Leaps("pip", -430, 70, 1.25f), Leaps("fox", 400, 50, 1.15f))),
        ([("pip happy", "Bear, you shared.")], View(Place.Forest, Mood.Evening, 1.5f, Friend("bear", -300, Pose.Hold, 1.3f, -400, "🍰"), Friend("pip", 330, Pose.Eat, 1.2f, -400, "🍰"))),
        ([("pip happy", "Mouse, you've done everything!")], View(Place.Party, Mood.Evening, 1.4f,
            Framed(View(Place.Space, Mood.Day, 1.2f, InSpace(Friend("mouse", 0, Pose.Wave, 1.9f, -400), 1.9f)), -610, 60, 560, 700),
            Framed(View(Place.Kitchen, Mood.Day, 1.4f, Friend("mouse", 0, Pose.Hold, 2, -420, "🎂", "cooks-hat")), 0, 60, 560, 700),
            Framed(View(Place.Street, Mood.Day, 1.3f, Friend("mouse", 0, Pose.RideAHorse, 1.7f, -420, "🐪")), 610, 60, 560, 700))),
        // Nobody is in the door yet.
        ([("pip", "Snail …")], View(Place.Party, Mood.Evening, 1.2f, Doorway(420), Friend("pip", -420, Pose.Point, 1.65f, -420).FacingRight())),
        ([("pip laughs", "… is coming.")], View(Place.Party, Mood.Evening, 1.6f, Doorway(330).Sized(1.05f).At(0, 15), Friend("snail", 420, size: 2.1f, y: -410).Walks(150, 1), Friend("pip", -600, Pose.Clap, 1.4f, -410))),
        ([("pip cries", "I've learnt so much!")], View(Place.Party, Mood.Evening, 1.9f, Friend("pip", 0, Pose.Hold, 2.1f, -640, "🎤"))),
        ([("pip happy", "From you.")], Page(Place.Party, [.. Everybody(Pose.Listen, Pose.Stand, makesRoom: true), Friend("pip", 0, Pose.Hold, 1.35f, -430, "🎤")])),
        ([("pip proud", "That was my speech.")], Page(Place.Party,
        [
            .. Everybody(Pose.Cheer, Pose.Clap, makesRoom: true), Together("zarir", Pose.Hug, "pip", -45, 1, -430), new Confetti(),
        ]))));

    // A cup with room for friends, who look over its rim.
    static Node Bath(float x, params IEnumerable<Node> friends) => AsOne(
    [
        Stroke("M 500 -310 Q 740 -330 680 -170 Q 620 -50 420 -90", 62, "#F7A9BC", "#E27C97").At(x, -420), Oval(x, -20, 1060, 150, "#FFFFFF", "#F3D5DD"), Oval(x, -28, 970, 110, "#C98A4A", "#A9692F"), .. friends,
        Cut("M -530 -400 Q 0 -270 530 -400 Q 500 0 250 0 L -250 0 Q -500 0 -530 -400 Z", 26, "#FFC4D2", "#E98BA4").At(x, -420),
    ]);

    /// <summary>
    /// The parts are measured to fit one another. The paper reaches from 480 down to -420, the
    /// headline from 465 to 275 and the photo from 240 to -380, so a larger photo would run into
    /// the headline or over the edge.
    /// </summary>
    static Node Newspaper(float x, Node photo) => AsOne(Box(x, 30, 1080, 900, 18, "#FFFDF4", "#E9E2CE"), Text("QUACK!", 170, x, 370, 1000, 190, weight: 800), Photo(photo, x, -70, 980, 620));

    /// <summary>
    /// Six questions about what was seen before, and eleven scenes that show it. Spot names are the
    /// answers and have to be written alike, with "the". After a right tap the script
    /// C12_L24_V2_Card shows the node "right", praises, waits, hides it and goes on only if Round
    /// hasn't changed, so whoever has left the page by then isn't taken a step too far. For the
    /// sea, Deep is empty in the small picture and full of leaping foxes in the large one, 0, .4
    /// and .8 late. InFrames gets 11, the number of scenes, and has to follow if one is added.
    /// </summary>
    public Node V2() => By(new C12_L24_V2_Card(), () => AskOnPages(Place.LivingRoom, "fox", [.. new QuestionPage[]
    {
        new("Who says quack and has wings?", "the duck", View(Place.Bathroom, Mood.Evening, 1.3f, Spot("the frog", 130, -60, 460, 680, Friend("🐸", 130, Pose.Stand, 1.35f, -400)), Spot("the bear", 680, -40, 440, 700, Friend("bear", 680, Pose.BrushTeeth, 1.2f, -400)),
            Spot("the duck", -530, 0, 800, 800, AsOne(Friend("🦆", -650, Pose.Cheer, 1.3f, -130).Meant(), Pic("🛁", -490, -165, 800).Floating(), Pic("🫧", -230, 330, 190)),
                View(Place.Street, Mood.Day, 1.3f, Friend("🦆", -620, Pose.Bow, 1.6f, -400), Newspaper(330, OurDuck)))), "Our duck is in the newspaper!"),
        new("Which cake said \"sss\"?", "the snake cake", View(Place.Kitchen, Mood.Night, 1.4f, Spot("the duck cake", -620, -110, 580, 600, SnakeCake(-620, .57f, "🦆")), Spot("the cat cake", 0, -110, 580, 600, SnakeCake(0, .57f, "🐈")),
            Spot("the snake cake", 620, -110, 580, 600, SnakeCake(620, .57f),
                View(Place.Party, Mood.Evening, 1.5f, Friend("🐍", 160, Pose.Hold, 2.1f, -400, "🎂"), Friend("pip", -640, Pose.Clap, 1.3f, -400), new Confetti()))), "The best birthday snake in the world!"),
        new("Do you remember when I dived? Where can I do it again?", "the sea", View(Place.LivingRoom, Mood.Evening, 1.2f, Friend("fox", -730, Pose.Think, 1.15f, -400),
            Spot("the ice", -270, 40, 420, 560, Framed(View(Place.Snow, Mood.Day, 1.3f, Oval(0, -220, 1400, 330, "#E8F7FF", "#A9D8F7"), Pic("⛸️", 0, -60, 260)), -270, 40, 400, 540)), Spot("the puddle", 690, 40, 420, 560, Framed(View(Place.Garden, Mood.Rain, 1.3f, Oval(0, -260, 520, 130, "#8FE0FF", "#3FA9F5")), 690, 40, 400, 540)),
            Spot("the sea", 210, 40, 420, 560, Framed(Deep(), 210, 40, 400, 540),
                Deep([.. SideBySide(3, 570).Select((x, i) => AsOne(Pic("splash", x, -180, 560).Floating(), Leaps("fox", x + 60, 60 + i % 2 * 90, .95f)).Comes(i * .4f))]))), "In the sea! And again, and again!"),
        new("Who has a long neck and a long scarf?", "the giraffe", View(Place.Snow, Mood.Day, 1.2f, Spot("the flamingo", "🦩", 60, -110, 580), Spot("the snowman", "⛄", 680, -140, 540),
            Spot("the giraffe", -560, 20, 560, 900, AsOne(Friend("🦒", -512, Pose.Cheer, 1.5f, -400), Scarf(-512)),
                View(Place.Garden, Mood.Evening, 1.5f, Friend("🦒", 330, Pose.Hold, 1.45f, -400, "🎩"), Friend("fox", -360, Pose.Head, 1.45f, -400).Feels(Feeling.Worried)))), "Has anybody seen my hat?"),
        new("What took Mouse to the moon?", "the rocket", View(Place.Hills, Mood.Night, 1.2f, Friend("mouse", -690, Pose.Stand, 1.3f, -400), Spot("the plane", "✈️", 715, -130, 470),
            Spot("the helicopter", "🚁", -230, -130, 480),
            Spot("the rocket", 250, -110, 440, 640, Ready(250, -100, 560),
                View(Place.LivingRoom, Mood.Day, 1.3f, Stretched("🪨", 140, -130, 1150, 680), Friend("mouse", 70, Pose.Cheer, 1.05f, 110).Meant(), Friend("fox", -700, Pose.Head, 1.2f, -400).Feels(Feeling.Surprised)))), "Mouse has brought us a stone!"),
        new("Who brought us tea in the snow?", "the rescue dog", View(Place.Snow, Mood.Night, 1.3f, Spot("the penguin", -640, -80, 440, 640, Friend("🐧", -640, Pose.Stand, 1.3f, -400)), Spot("the snowman", "⛄", -60, -80, 660),
            Spot("the rescue dog", 590, 0, 560, 840, Friend("🐶", 590, Pose.Stand, 1.6f, -400),
                View(Place.Snow, Mood.Night, 1.2f, Bath(-170, Friend("fox", -400, Pose.Cheer, 1.2f, -260).Feels(Feeling.Content).Meant(), Friend("rabbit", 50, Pose.Cheer, 1.1f, -300).Feels(Feeling.Laughs).Meant()), Friend("🐶", 740, Pose.Hold, 1.25f, -400, "🫖")))), "Mmm! So much tea!"),
    }.Select(asked => asked.CoveredByItsAnswer())]))
        .After(new C12_L24_V2(),
            ([("fox happy", "Look, here are our memories!")], View(Place.LivingRoom, Mood.Day, 1.4f, Friend("fox", -460, Pose.Point, 1.25f, -400),
                Framed(OurDuck, 90, 180, 330, 260).Turned(12), Framed(Diving, 600, 180, 330, 260).Turned(-12), Framed(View(Place.Party, Mood.Evening, 1.5f, SnakeCake(0, 1)), 345, 270, 350, 280), Pic("open-box", 345, -160, 600).Floating())),
            ([("fox laughs", "Quack!")], View(Place.Classroom, Mood.Day, 2.2f, Friend("🦆", 0, Pose.Cheer, 3.2f, -900).Meant())),
            ([("fox", "Our duck!")], Duck),
            ([("fox", "And a cake that said \"sss\".")], Snake),
            ([("fox surprised", "Mouse has been to the moon.")], Moon),
            ([("fox", "Who ate all our hats?")], View(Place.Garden, Mood.Day, 1.6f, Friend("jun", -600, Pose.Head, 1.3f, -400).Feels(Feeling.Surprised), Pic("bitten top hat", -170, -210, 420), Pic("bitten sun hat", 290, -215, 440), Friend("mouse", 720, Pose.Shoulders, 1.5f, -400).Feels(Feeling.Surprised))),
            ([("fox laughs", "Mmm! Our giraffe.")], Giraffe),
            ([("fox worried", "We were so lost!"), ("fox", "Woof. Tea?")], Lost),
            ([("fox", "And this?")], High(Box(-480, -310, 1340, 90, 24, "#5AA5F0", "#2B6FB8"), Friend("fox", -200, Pose.Knees, 2.7f, -265).Trembles().Meant(), Shaking(-200, -30, 2.5f))),
            ([("fox scared", "That's me. I'm on the high board, trembling.")], Trembling(-190)),
            ([("fox proud", "But then I dived!")], Dived)).InFrames(11);

    // So large that it keeps them all dry.
    static Node Leaf(float x, float y) => AsOne([Cut("M -740 30 Q -420 -230 0 -210 Q 480 -200 790 60 Q 400 -10 20 0 Q -400 0 -740 30 Z", 26, "#7CCB5A", "#3F9A48"), Stroke("M -700 18 Q -360 -110 0 -110 Q 420 -100 750 46", 12, "#CFF0A0"),
        .. new[] { -420, -160, 110, 380 }.Select(at => Stroke($"M {at} {(at < -300 || at > 300 ? -82 : -106)} L {at + 70} -30", 8, "#CFF0A0"))]).At(x, y);

    // Over the clouds, and a bird comes along.
    static Node InABalloon(string who) => View(Place.Sea, Mood.Day, 1,
    [
        Box(0, 0, 2000, 1200, 0, "#FFB07C", "#FFE9C4"), .. new[] { (560, "#FF6A6A", "#C93A52"), (330, "#FFE07A", "#F0A83A"), (110, "#FF6A6A", "#C93A52") }.Select(stripe => Oval(0, 310, stripe.Item1, 420, stripe.Item2, stripe.Item3)),
        .. new[] { -1, 1 }.Select(side => Cord("#A9652F", 9, new(side * 190, 160), new(side * 165, -90))), Friend(who, 0, Pose.Cheer, .85f, -335).Feels(Feeling.Laughs).Meant(),
        Box(0, -220, 350, 270, 40, "#D9A06C", "#A9704A"), Box(0, -92, 390, 40, 20, "#F2C98E", "#C98F5C"), Friend("🐦", 360, Pose.Fly, .6f, -80).Floating().Meant(), Near("cloud", -330, -470, 700), Near("cloud", 330, -490, 700),
    ]);

    /// <summary>
    /// Ten lines, each with its picture, sung by mei and jun. Where a page is split, the two photos
    /// are 964 wide and stand at -480 and 480, so they overlap by 4 in the middle and no gap shows.
    /// The moon of the last line follows both of them and lies across the seam, so it is one moon
    /// over two places. In the first line the boat is drawn after the singers, and Deep's wave
    /// after the boat.
    /// </summary>
    public Node V3() => Song("mei,jun",
        ("We have crossed the deepest sea,", Deep(Box(-60, 200, 30, 760, 10, "#B87440", "#8A5226"), Cut("M -30 -420 L -30 180 L -560 180 Q -330 -60 -30 -420 Z", 20, "#FFFFFF", "#DCE8F8").At(-60, 130), Cut("M 30 -420 L 30 180 L 480 180 Q 300 -60 30 -420 Z", 20, "#FF8A8F", "#E5484D").At(-60, 130),
            Friend("mei", -330, Pose.Sing, 1.05f, -190), Friend("jun", 80, Pose.Sing, 1.05f, -190), Friend("snail", 470, size: 1, y: -60).Meant(),
            Cut("M -760 -130 L 820 -130 Q 720 170 480 170 L -480 170 Q -700 170 -760 -130 Z", 24, "#D98B4C", "#A9652F").At(0, -130), Box(20, -20, 1560, 36, 16, "#FFE3A8", "#E0A92F"))),
        ("Dog has brought us cups of tea.", View(Place.Snow, Mood.Evening, 1.3f, Friend("jun", -560, Pose.Hold, 1.2f, -400, "tea").Feels(Feeling.Content), Table(-60, -420, 500, 200), Pic("tea", -170, -125, 200), Pic("tea", 50, -125, 200), Friend("🐶", 500, Pose.Hold, 1.45f, -400, "🫖"))),
        ("Do you remember? Yes, we do!", View(Place.Party, Mood.Evening, 1.8f, Friend("fox", -560, Pose.Sing, 1.7f, -520), Friend("bear", 570, Pose.Sing, 1.65f, -520), Friend("mouse", 0, Pose.Cheer, 2, -470))),
        ("I have trembled, I have flown,", View(Place.Sea, Mood.Day, 1,
            Photo(Trembling(0), -480, 0, 964, 1110), Photo(InABalloon("fox"), 480, 0, 964, 1110))),
        ("no one has to go alone.", View(Place.Mountains, Mood.Rain, 1.3f, Friend("fox", -470, Pose.Walk, 1.05f, -400), Leaf(60, 290), Friend("bear", 0, Pose.PointUp, 1.05f, -400), Friend("mouse", 400, Pose.Walk, 1.35f, -400), Friend("snail", 760, Pose.Cheer, .9f, -400))),
        ("I'll remember dancing with you!", View(Place.Meadow, Mood.Evening, 1.3f, Friend("mei", -330, Pose.Dance, 1.5f, -410), Friend("panda", 330, Pose.Dance, 1.5f, -410))),
        ("If the road is long and wide,", View(Place.Hills, Mood.Day, 1.2f, Cut("M -60 -620 Q -260 -560 -60 -500 Q 180 -430 -90 -340 Q -420 -200 -1000 240 L 1000 240 Q 560 -200 250 -340 Q 330 -470 60 -520 Q -90 -560 20 -620 Z", 20, "#F6E2B6", "#E3C68C").At(0, -420),
            Friend("pip", -340, Pose.Walk, 1.3f, -400), Friend("snail", 330, size: 1.5f, y: -400).Walks(260, 3))),
        ("take a sandwich for the ride.", View(Place.Hills, Mood.Evening, 1.3f, Stroke("M 0 0 Q 200 50 420 0", 12, "#A9652F").At(-60, -230), Friend("bear", 490, Pose.RideABike, 1.2f, -400), Pic("wooden-cart", -350, -240, 620).Mirrored(), Pic("🥪", -350, 0, 600), Friend("panda", -350, Pose.SitOnTheGround, .72f, 140).Meant())),
        ("Keep in touch, and see you soon,", View(Place.Station, Mood.Evening, 1.6f, Together("panda", Pose.Hug, "mei", -270, 1.5f, -420), Friend("owl", 480, Pose.Cry, 1.15f, -410), Friend("snail", 810, Pose.Stand, .9f, -410))),
        ("under the very same moon.", View(Place.Meadow, Mood.Night, 1,
            Photo(View(Place.Snow, Mood.Night, 1.4f, Friend("pip", -110, Pose.Wave, 1.3f, -400).PutsOn("🧣")), -480, 0, 964, 1110),
            Photo(View(Place.Beach, Mood.Night, 1.4f, Friend(Amina.Head, 150, Pose.Wave, 1.3f, -400)), 480, 0, 964, 1110), Glowing("🌕", 0, 230, 480))))
            .WithAmina();

    // What each certificate is for. One hears whose it is.
    static readonly (string Why, Color Behind, Sprite Thing)[] deeds =
    [
        ("brave", "#BFE6FF", "diving-board"), ("kind", "#FFE3A8", "🍰"), ("the race", "#CDEFB8", "👟"), ("the moon", "#3B3F7A", "🌕"), ("the sledge", "#B9D4FF", "🛷"),
        ("laughing", "#E9DDFA", "😂"), ("asking why", "#FFF1C0", "❓"), ("the cake", "#FFC9DA", "🎂"), ("never giving up", "#FFFDF2", "⭐"),
    ];

    // It's flat now, and the cream is on her skirt and on her shoes.
    static Node InTheCake(float x, float size, string who = "rabbit")
    {
        // Measures are those of size 1, counted from the floor, and grow with the cake. At 1.35 a
        // blob 128 high sits at -400 + 172.8 = -227.2 and is 113.4 wide instead of 84. The floor
        // itself isn't scaled, so the cake never floats.
        Node Cream(float at, float y, float wide, float high) => Oval(x + at * size, -400 + y * size, wide * size, high * size, "#FFF6DF", "#F1DDB4");
        // From back to front: plate, flat cake, whoever sits in it, then the cream. The cream has
        // to follow the friend, or it would be hidden behind the skirt.
        return AsOne(Oval(x, -392, 640 * size, 70 * size, "#F4F8FF", "#B9C6DC"), Stretched("🎂", x, -400 + 105 * size, 560 * size, 230 * size),
            Friend(who, x, Pose.SitOnTheGround, size, -400 + 120 * size).Feels(Feeling.Shy).Meant(),
            Cream(-125, 128, 84, 44), Cream(128, 122, 96, 40), Pic("🍓", x + 290 * size, -400 + 40 * size, 110 * size));
    }

    /// <summary>
    /// Nine certificates are brought to nine places on five pages: two on each of the first four,
    /// and the last one for the child. The names in deeds tie it together, as a card, the Lack that
    /// waits for it and the picture in a friend's hands all use the same text. A changed name has
    /// to be changed in all of them.
    /// </summary>
    public Node V4()
    {
        // Everybody is where it happened, and stays there with the certificate.
        static Lacking Given(Node place, string line, string reply, params (string Who, float X, float Y, string Why, Node Waits, Node Glad)[] given) => new(place, AsOne(given.Select(g => g.Waits)))
        {
            // In the answers below, a goal stands at the friend's place, but its pictures are
            // drawn in the measures of the whole page. The glad group is therefore moved back by
            // the same amount: for mouse at (740, -60) it goes to (-740, 60), and her picture
            // lands where it was meant to. Instead names the very node that waits on the page, so
            // the friend isn't seen twice. The first friend's reply is tied to the second friend's
            // certificate, so a page with only one friend would have no reply.
            Asks = ("owl", line),
            Answers =
            [
                .. given.Select((g, i) => new Lack(g.Why, LookFirst.Goal(g.Who, g.X, g.Y, 420, 640, Group("waits", 0, 0, 0, 0), Group("glad", -g.X, -g.Y, 0, 0, new Instead { of = g.Waits }, g.Glad)),
                    i == 1 ? [(given[0].Who, reply)] : [])),
            ],
        };
        // The held picture has the name of the deed with a "!" after it, so it is another picture
        // than the card that is brought. Whoever isn't drawn by Has follows the same rule by hand,
        // as with "the race!" and "the moon!".
        static Node Has(string who, float x, string why, float size = 1.15f, float y = -400) => Friend(who, x, Pose.Hold, size, y, $"{why}!").Feels(Feeling.Proud).Meant();
        // Planks that lie on the waves.
        static Node Raft(float x, float wide, Color color, Color dark) => AsOne(Oval(x, -338, wide + 90, 60, "#F4FBFF"), Box(x, -318, wide, 62, 30, color, dark));
        // The cards are taken from deeds in their order, and the pages below need them in that
        // same order, two by two. Has is used where a friend simply holds the certificate; snail
        // and mouse are drawn separately, since snail has hers beside her and mouse wears what
        // InSpace gives her.
        var bring = LookFirst.ThenBring(new C12_L24_V4(), Place.Classroom, [], [.. deeds.Select(deed => (deed.Why, (Sprite?)deed.Why))],
            Given(View(Place.Sea, Mood.Day, 1.3f, Pic("🌬️", 0, 350, 330), Flat("wave", 0, -440, 2000, 330, "#4FB4EA", 0), Raft(-700, 430, "#FFD65C", "#E0A92F"), Raft(690, 470, "#D98B4C", "#A9652F")),
                "Fox was brave. Bear was kind. Who gets which one?", "Thank you! I'll hang it over my bed.",
                ("fox", -700, 0, "brave", Friend("fox", -700, Pose.Stand, 1.05f, -300).Meant(), AsOne(Pic("splash", -300, -240, 330), Friend("🐬", -290, Pose.Cheer, 1, -190).Floating().Meant(), Has("fox", -700, "brave", 1.05f, -300))),
                ("bear", 700, 0, "kind", Friend("bear", 700, Pose.Stand, 1.05f, -300).Meant(), AsOne(Raft(250, 270, "#FF8A8F", "#E5484D"), Friend("rabbit", 250, Pose.Eat, .95f, -300, "🍰").Meant(), Has("bear", 700, "kind", 1.05f, -300)))),
            Given(View(Place.Classroom, Mood.Day, 1.2f),
                "Snail ran a long race. Mouse flew to the moon.", "I'm … so … happy!",
                ("snail", -660, -160, "the race", Friend("snail", -660, Pose.Stand, 1.6f, -400), AsOne(Friend("snail", -560, Pose.Cheer, 1.6f, -400), Pic("the race!", -730, -215, 350))),
                ("mouse", 740, -60, "the moon", Friend("mouse", 740, Pose.Stand, 1.4f, -400),
                    AsOne(Pic("🚀", 60, 900, 560).Turned(45).Moves(60, 60, .1f, .8f), InSpace(Friend("mouse", 740, Pose.Hold, 1.4f, -400, "the moon!"), 1.4f)))),
            Given(View(Place.Snow, Mood.Evening, 1.2f), "Panda was our sledge. Zarir lost, and he laughed.", "Who wants to ride again?",
                ("panda", -240, -30, "the sledge", Friend("panda", -240, Pose.Stand, 1.15f, -400),
                    AsOne(Pic("🛷", 740, -290, 430), Friend("owl", 720, Pose.SitOnTheGround, 1, -245).Feels(Feeling.Laughs).Meant(), Has("panda", -190, "the sledge"))),
                ("zarir", 320, -30, "laughing", Friend("zarir", 290, Pose.Stand, 1.15f, -400),
                    AsOne(Friend("pip", -650, Pose.Cheer, 1.3f, -400), Has("zarir", 270, "laughing")))),
            Given(View(Place.Party, Mood.Night, 1.2f), "Pip always asks why. Rabbit sat down in the cake!", "Why do I get one?",
                ("pip", 750, -30, "asking why", Friend("pip", 750, Pose.Stand, 1.3f, -400), AsOne(Has("pip", 720, "asking why", 1.3f), Pic("❓", 400, 240, 230), Pic("❓", 330, -20, 150))),
                ("rabbit", -190, -30, "the cake", Friend("rabbit", -190, Pose.Stand, 1.15f, -400), AsOne(Has("rabbit", -170, "the cake"), InTheCake(-630, 1, "owl")))),
            new Lacking(View(Place.Classroom, Mood.Day, 1.2f), Friend("owl", -720, Pose.Point, 1.15f, -400))
            {
                Asks = ("owl happy", "The last one is for you! You never gave up."),
                Answers =
                [
                    new("never giving up", LookFirst.Goal("you", 470, 90, 760, 560,
                        Group("frame", 0, 0, 0, 0, Box(0, 0, 740, 540, 40, "#FFE9A8").Edged(16, "#F2B33B"), Text("You!", 190, 0, 0, 600, weight: 800)),
                        Group("given", 0, 0, 0, 0,
                            Panel("certificate", 0, 0, 780, 580, "#FFFDF2", new Springy(),
                                Box(0, 0, 740, 540, 30, "#FFFDF2", "#F6E8C6").Edged(16, "#F2B33B"),
                                Text("You did it!", 130, 0, 150, 660, color: "#E5484D", weight: 800),
                                Text("for never giving up", 62, 0, 36, 640, weight: 800),
                                Pic("🎗️", 0, -190, 190),
                                Pic("⭐", 0, -125, 190)),
                            Friend("mei", -800, Pose.Clap, 1, -490), Friend("jun", -540, Pose.Cheer, 1, -490), new Confetti())),
                        ("owl proud", "You did it! We're all so proud of you.")),
                ],
            });
        // They hang between the friends, as large as there is room.
        (float Large, Vector2[] Places)[] hung =
        [
            (2, [new(-245, 10), new(250, 10)]), (1.85f, [new(-160, 170), new(270, -110)]), (1.65f, [new(-730, 40), new(750, 40)]),
            (1.75f, [new(-700, 40), new(320, 40)]), (1.8f, [new(-170, 140)]),
        ];
        // Index counts from 0 and the pictures are named from 1, hence i + 1. hung has one entry
        // for each of the five pages, in their order; a sixth page would need its own entry or its
        // cards would stay as they were.
        foreach (var (i, (large, places)) in hung.Index())
        {
            // Reached by name, so this can only be done once ThenBring has built the pages.
            var cards = bring[$"picture {i + 1}"]["cards"];
            // Enlarges the whole holder, and with it the distances between its cards. The next
            // step makes up for that.
            cards.Zoom = large;
            // Places are written as they should appear on the page, so they are divided by the
            // zoom first: -245 / 2 = -122.5, which the zoom of 2 brings back to -245. Zip stops at
            // the shorter list, so a page needs as many places as it has cards, two on the first
            // four and one on the last.
            foreach (var (card, at) in cards.Children.Zip(places)) card.At(at.X / large, at.Y / large);
        }
        // Four scenes tell how the certificates got mixed up, and InFrames gets their number. In
        // the third, the certificates all start at owl's hands and fly to places from InRows, each
        // turned 30 further than the one before: -70, -40, -10 and so on, so no two of them lie
        // alike.
        return bring.After(new C12_L24_V4_Video(),
                ([("owl proud", "Everybody gets a certificate today. Sit down!")],
                    View(Place.Classroom, Mood.Day, 1.3f, Friend("owl", -360, Pose.Hold, 1.35f, -400, Certificate), Friend("mei", 260, Pose.Clap, 1, -400), Friend("jun", 620, Pose.Cheer, 1, -400))),
                ([("owl surprised", "Not there. That's the cake, Rabbit!")],
                    View(Place.Classroom, Mood.Day, 1.6f, Friend("owl", -560, Pose.Mouth, 1.3f, -400), Oval(-560, 205, 170, 70, "#FFF6DF", "#F1DDB4"), Pic("🍓", -560, 275, 130), InTheCake(260, 1.35f))),
                ([("owl scared", "Whoosh! The wind has mixed them up.")],
                    View(Place.Classroom, Mood.Night, 1.2f,
                        [Friend("owl", -300, Pose.Catch, 1.3f, -400, Certificate), Pic("🌬️", 740, 250, 380).Mirrored(),
                            .. InRows(6, 3, 560, 330, 60, 160).Select((at, i) => Pic(Certificate, 60, -100, 260).Moves(at.X, at.Y, .2f, 1).Turns(i * 30 - 70, .2f, 1.2f))])),
                ([("owl worried", "Please help me.")], View(Place.Classroom, Mood.Day, 1.7f, Friend("owl", -360, Pose.Beg, 1.4f, -410), Friend("snail", 460, size: 1.5f, y: -400)))).InFrames(4);
    }
}
