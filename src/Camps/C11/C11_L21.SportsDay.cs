/*
 * Builds two picture quizzes as trees of nodes, a morning with three questions in V2 and a sports
 * day with five in V7. Both list their pages in one expression for AskOnPages, and a page may
 * carry a further scene, added with Then, that shows how the story goes on. Local functions fix
 * the place and zoom that a question and its later scene share, while Photo and Week draw choices
 * that differ only in a face or in what a day holds. Nodes that are swapped or brought in are made
 * before the pages, since two places must refer to the same one.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A morning in the park, and a sports day.
public sealed partial class C11_L21
{
    // Breakfast waits under it.
    static Node Dome(float x) => AsOne(Cut("M -180 0 Q -180 -190 0 -190 Q 180 -190 180 0 Z", 16, "#E9F0F8", "#A9B9CC").At(x, -340), Oval(x, -140, 46, 40, "#C7D3E2"));

    /// <summary>
    /// The ruler has ten marks at i * 66 - 320, from -254 up to 340, the fifth and tenth wider than
    /// the rest. A mark 0 would lie at -320, the lower end of its box, so ten steps fit the "10 cm"
    /// written above them.
    /// </summary>
    public Node V2()
    {
        // She is smaller than an apple.
        static Node Ruler(float x) => AsOne(
        [
            Box(x, 60, 150, 760, 14, "#FFE27A", "#F5B93A"),
            .. Enumerable.Range(1, 10).Select(i => Box(x - 35, i * 66 - 320, i % 5 == 0 ? 80 : 46, 8, 3, "#7A4A30")),
            Text("10 cm", 46, x, 395, 140, weight: 800),
        ]);
        // Lies at -350, just under the dome's lower edge at -340. The dome is 360 wide and the
        // plate 430, which leaves a rim of 35 on either side.
        static Node Plate(float x) => Oval(x, -350, 430, 70, Color.White, "#DCE6F2");
        // Only the middle dome is lifted, so only this one needs a name; those at -580 and 580 are
        // made where they are listed.
        var closed = Dome(0);
        // Stands in the view's own list, after table and plates and before the closed dome,
        // because the mouse belongs on the plate and under the cover. The "stretch" Spot comes
        // earlier in that list and only refers to this node through Brings; drawn as one of its
        // pieces, the mouse would be behind the table.
        var under = Later(Friend("mouse", 0, Pose.WakeUp, .5f, -345).Feels(Feeling.Happy).Floating());
        // Replaced once "relax" is chosen. The hammock needs no Instead here, as it is the Spot's
        // own picture and gives way to the one with Grandpa in it, which has the same place and
        // size.
        var tired = Friend("grandpa", -745, Pose.Shoulders, 1.1f, -420).Feels(Feeling.Tired);
        // Keeps place, zoom and daylight the same for the tablet question and the scene after it,
        // so that only the figures change.
        static Node Garden(params IEnumerable<IPiece?> with) => View(Place.Garden, 1.4f, Mood.Day, with);
        // The page with a Then has to say new QuestionPage, because a bare new(...) has no type
        // yet on which a method could be called. In the first scene to look at, the skipping
        // rope's path counts downwards: its lowest point, 60, lies at -330 - 60 = -390, which is
        // 60 below Grandma's feet.
        return AskOnPages(new LookThenTap(), Place.Park, "mei",
            new("Breakfast is still covered. Who stretches first?", "stretch",
                View(Place.Kitchen, 1.4f, Mood.Day,
                    Spot("sleep", -600, 0, 480, 640, Friend("bear", -600, Pose.Stand, 1.25f, -560).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep).AtIt()),
                    Spot("stretch", 0, 40, 500, 760, Friend("panda", 0, Pose.WakeUp, 1.3f, -590).Wears(Clothes.Pyjamas).Feels(Feeling.Happy), new Instead { of = closed }, new Brings { what = under },
                        Friend("panda", 0, Pose.WakeUp, 1.3f, -590).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised)),
                    Spot("diet", 600, 0, 480, 640, Friend("fox", 600, Pose.Eat, 1.25f, -560, "🥪").Wears(Clothes.Pyjamas)),
                    TableEdge(-250), Plate(-580), Plate(0), Plate(580), Dome(-580), under, closed, Dome(580)),
                "Mouse was faster! And now you: up, up, up!"),
            new("Grandpa is tired. Where can he relax?", "relax",
                View(Place.Park, 1.2f, Mood.Evening, Trees(230, .85f), tired,
                    Other("bicycle", "🚲", -420, -230, 440),
                    Spot("relax", 230, -110, 720, 420, Hammock(null, 230, -90, .85f), new Instead { of = tired },
                        Hammock("grandpa", 230, -90, .85f).Wobbles(5, .1f, .5f), Pic("🐦", 110, 90, 170).Floating().Comes(.2f), Pic("🐦", 230, 100, 170).Floating().Comes(.4f), Pic("💤", 430, 230, 190).Floating().Comes(.5f)),
                    Other("drum", "🥁", 800, -260, 310)),
                "Shh! He's busy."),
            new QuestionPage("Half an hour of games! Where are they?", "screen time",
                Garden(Friend("panda", -620, Pose.Ask, 1.35f, -440), Table(250, -420, 1180, 230),
                    Other("apple", "🍎", -160, -70, 260),
                    Spot("screen time", ScreenTime, 240, 25, 540, tablet => tablet),
                    Other("teapot", "🫖", 640, -70, 280)),
                "The sand is down. Now the ball is waiting!")
                .Then(Garden(Friend("panda", -330, Pose.Run, 1.55f, -460).FacingRight(), Pic("⚽", 450, -220, 420).Turns(-90, .1f, 1))))
            .LooksFirst(
                ([("mei", "How often should we exercise? Every day! Look at Grandma!")],
                    View(Place.Park, 1.3f, Mood.Day,
                        Friend("mei", -620, Pose.Dance, 1.15f, -400), Stroke("M -230 0 Q 0 130 230 0", 34, "#FFC93C").At(-620, -130),
                        Friend("jun", 540, Pose.Kick, 1.15f, -400).FacingRight(),
                        Stroke("M -190 -350 C -420 -170 -300 60 0 60 C 300 60 420 -170 190 -350", 18, Red).At(-60, -330), Friend("grandma", -60, Pose.Jump, 1.15f, -330).Feels(Feeling.Laughs))),
                ([("mouse proud", "First I stretch. Look, I'm ten centimetres tall!")],
                    View(Place.Kitchen, 2.2f, 300, 300, TableEdge(-230), Ruler(100), Friend("mouse", -330, Pose.WakeUp, 1.65f, -330).Feels(Feeling.Proud), Pic("🍎", 590, -40, 680))),
                ([("grandpa content", "After lunch I relax. Do you hear the birds?")],
                    View(Place.Park, 1.6f, Mood.Day, Trees(0, 1.5f), Hammock("grandpa", 0, -60, 1.55f), Pic("🐦", -330, 220, 210).Floating(), Pic("🐦", -140, 240, 230).Floating(), Pic("🎵", -230, 400, 130).Floating().Comes(1))),
                ([("mum", "Your screen time is over, Jun. The trees are waiting!")],
                    View(Place.Park, 1.5f, Mood.Evening, Pic("scenery/oak", 720, 80, 1300),
                        Friend("mum", -480, Pose.Hold, 1.45f, -480, Game),
                        Friend("jun", 160, Pose.Beg, 1.3f, -440).Feels(Feeling.Surprised),
                        Stroke("M 330 -80 Q 200 -60 30 30", 34, "#8A5A3C").At(260, -120), Pic("🍃", 340, -100, 150).Floating(), Pic("🍃", 480, -10, 150).Floating())));
    }

    /// <summary>
    /// Portrait is called twice so that the choice and what follows it are separate nodes; with
    /// equal arguments, the photo looks the same afterwards. With x at 250 and 710, photos 400 wide
    /// stand 60 apart.
    /// </summary>
    static Node Photo(string feels, Feeling feeling, float x) => Spot(feels, x, 0, 400, 480, Portrait(x, feeling), Portrait(x, feeling));

    /// <summary>
    /// The picture, 350 by 390, sits 20 above the middle of its frame, which leaves a border of 25
    /// at the top and sides and 65 below. Fox's feet are at -590, far under the group's lower edge
    /// of -195, so the mask shows only his upper part.
    /// </summary>
    static Node Portrait(float x, Feeling feels) => AsOne(Box(x, 0, 400, 480, 30, Color.White, "#F3E9D2"),
        Group("photo", x, 20, 350, 390, new Mask { Radius = 20 }, Box(0, 0, 350, 390, 0, "#DDF3FF", "#B5DDF2"), Friend("fox", 0, Pose.Stand, 1.2f, -590).Feels(feels)));

    // Three whole days hang side by side.
    static Node Week(string name, string who, float x, params Sprite[] day)
    {
        // Four cells, two in a row, with i choosing both the colour and the sprite. A day must
        // therefore have at least four sprites: with fewer, day[i] throws, and a fifth would not
        // be shown. The steps of 240 and 255 leave gaps of 18 and 19 between the cards. The round
        // face comes last, to lie over their inner corners.
        Node Board() => AsOne(
        [
            Flat("post", x, -270, 30, 300, "#A9704A", 10),
            Box(x, 80, 520, 560, 40, "#FFFDF5", "#F3E3BE").Edged(14, "#C98E5C"),
            .. InRows(4, 2, 240, 255).Select((at, i) => AsOne(Box(x + at.X, 80 + at.Y, 222, 236, 26, Pastels[i]), Pic(day[i], x + at.X, 80 + at.Y, 180).Floating())),
            Oval(x, 80, 170, 170, Color.White), Pic(who, x, 80, 150).Floating(),
        ]);
        // The tapping field has the board's own place and size, so change them together. Boards
        // 520 wide at -600, 0 and 600 leave 80 between them.
        return Spot(name, x, 80, 520, 560, Board(), Board());
    }

    /// <summary>
    /// Every question here has a second scene through Then, so its own choices bring no further
    /// changes to the picture.
    /// </summary>
    public Node V7()
    {
        // Takes the hour as well, because the sports day begins by day and the lifestyle question
        // comes in the evening.
        static Node Field(Mood hour, params IEnumerable<IPiece?> with) => View(Place.SchoolYard, 1.3f, hour, with);
        static Node Picnic(params IEnumerable<IPiece?> with) => View(Place.Hills, 1.4f, Mood.Day, with);
        // Piles plates upwards, 42 apart, and shifts them by 0, 8 and 16 in turn so that the pile
        // looks uneven. With 14 plates the last has i = 13 and lies at -215 + 546 = 331; with 0
        // nothing is drawn.
        static Node Plates(float x, int count) => AsOne(Enumerable.Range(0, count).Select(i => Oval(x + i % 3 * 8, -215 + i * 42, 330, 80, Color.White, "#C9D6E6").Edged(6, "#5FA8E8")));
        // Used as the "hill" in the last question: two bushes listed after it cover part of it,
        // and the night scene draws the elephant again without them.
        static Node Elephant() => Pic("elephant sleeps", 150, 190, 1500).Floating();
        // The second text of each page must be the name of one of its choices. Ready gets the same
        // number as the size of the friend inside it, 1.25 or 1.15, so change these in pairs.
        return AskOnPages(new LookThenTap(), Place.SchoolYard, "owl",
            new QuestionPage("Sports day! Fox was ill, but he drank all his tea. How does he feel now?", "feel better",
                Field(Mood.Day, Near("orange tent", -430, 40, 1350), Friend("fox", -430, Pose.Stand, 1.5f, -640).Feels(Feeling.Happy), TableEdge(-250), Pic("🫖", -80, -190, 240).Floating(),
                    Photo("feel better", Feeling.Happy, 250),
                    Photo("feel worse", Feeling.Sick, 710)),
                "He's hungry again. All is well!")
                .Then(Field(Mood.Day, Near("orange tent", 0, 60, 1700), Friend("fox", 0, Pose.Eat, 1.65f, -660, "🥞").Feels(Feeling.Yummy), TableEdge(-250), Plates(-560, 14), Plates(560, 11))),
            new QuestionPage("The race begins! Who's going jogging?", "go jogging",
                Field(Mood.Day,
                    Box(0, -400, 1960, 30, 0, Color.White),
                    Spot("sleep", -680, -60, 480, 660, Ready(Friend("panda", -680, Pose.SitOnTheGround, 1.25f, -420).Feels(Feeling.Asleep), 1.25f)),
                    Spot("diet", 620, -60, 480, 700, Ready(Friend("fox", 620, Pose.Eat, 1.15f, -420, "🥪"), 1.15f)),
                    // One shoe is on, the other one in her hands.
                    Spot("go jogging", 0, -40, 560, 740, Rabbit(0, Pose.SitOnTheGround, 1.5f, -420, RedShoe).Dressed(otherShoe: Red).Feels(Feeling.Happy))),
                "She's faster than the bus! Now they all run.")
                .Then(View(Place.Street, 1.3f, Mood.Day, Pic("🚌", -520, 60, 1150).Floating(),
                    Friend("mouse", -420, Pose.Run, .95f, -450).FacingRight(), Friend("grandma", -60, Pose.Run, .9f, -450).FacingRight(),
                    Rabbit(480, Pose.Run, 1.35f, -460).Dressed(shoes: Red).FacingRight())),
            new QuestionPage("Bear is so strong! What does he eat all week?", "diet",
                Picnic(Friend("bear", -560, Pose.Cheer, 1.4f, -580), TableEdge(-250, "#FF9F9F"),
                    Other("cup", "🏆", -120, -130, 340),
                    Spot("diet", Diet, 300, -90, 520, plate => plate),
                    Other("ball", "⚽", 750, -140, 300)),
                "Carrots, too, says Rabbit.")
                .Then(Picnic(Friend("bear", -500, Pose.Shrug, 1.5f, -620).Feels(Feeling.Surprised), Rabbit(300, Pose.Cheer, 1.5f, -570), TableEdge(-250, "#FF9F9F"), Pic(Diet, 300, -220, 560).Floating(), Pic("🥕", -60, -200, 240).Floating(), Pic("🥕", 660, -200, 240).Floating())),
            new QuestionPage("Who has the best lifestyle? He sleeps, eats well, plays and moves!", "lifestyle",
                Field(Mood.Evening,
                    Week("games", "🦊", -600, Game, Game, Game, Game),
                    Week("lifestyle", "🐼", 0, "🛏️", "🥗", "⚽", "🚲"),
                    Week("pizza", "🐻", 600, "🍕", "🍕", "🍕", "🍕")),
                "Panda wins! The cup is full of bamboo.")
                .Then(Field(Mood.Evening, Pic("podium", 0, -290, 700).Floating(), Friend("panda", 0, Pose.Wave, 1.1f, -200).Floating(), Pic("bamboo", 480, 110, 330).Floating(), Pic("🏆", 480, -130, 520), Friend("owl", -600, Pose.Clap, 1.3f, -440))),
            new QuestionPage("After the race Bear wants to relax. Where is it soft?", "relax",
                View(Place.River, 1.3f, Mood.Evening,
                    Friend("bear", -620, Pose.Shoulders, 1.35f, -440).Feels(Feeling.Tired),
                    Spot("relax", 130, -130, 820, 520, AsOne(Elephant(), Near("bush", 370, -220, 800), Near("bush", -170, -170, 900))),
                    Other("cactus", "🌵", 790, -110, 560)),
                "Shh! This hill is asleep, too.")
                .Then(View(Place.River, 1.5f, Mood.Night, Pic("elephant sleeps", 0, 170, 1700).Floating(), Friend("bear", 60, Pose.Sleep, 1, 120).Floating(), Pic("💤", -560, 260, 240).Floating(), Pic("💤", 470, 400, 180).Floating())));
    }
}
