using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 3: a little star has fallen into the hay. It sees the whole day, and flies home when it's dark.</summary>
public sealed partial class C3_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 3 test", "🏆");

    const string Star = "little star";

    [ModuleInitializer]
    internal static void PaintStar() => Sprite.Paint(Star, 512, () => Group("", 0, 0, 500, 500,
        ShapeOf("star", 0, 0, 480, "#FFD23F"),
        Oval(-62, 16, 46, 62, "#3B2F5C"),
        Oval(62, 16, 46, 62, "#3B2F5C"),
        Oval(-54, 30, 16, 20, Color.White),
        Oval(70, 30, 16, 20, Color.White),
        Oval(-112, -34, 50, 32, "#FF9A7A"),
        Oval(112, -34, 50, 32, "#FF9A7A"),
        Stroke("M -36 34 Q 0 72 36 34", 13, "#3B2F5C")));

    public Node V0() => Test(
            Farm(),
            Wheels(),
            Flying(),
            Jungle(),
            Park(),
            Letters(),
            Hiding(),
            Feeding(),
            Table(),
            Sky())
        .Ends(
            ("pip happy", "Good night, little star!", Page(new Backdrop(Place.Hills, Mood.Night),
                Pic("soft light", 330, 200, 900).Floating(),
                Pic(Star, 330, 200, 360).Wobbles(9, .2f).Wobbles(9, 1.2f),
                Friend("pip", -560, Pose.Wave, 1.2f, -420),
                Friend("fox", -160, Pose.Wave, 1.1f, -420))),
            // It has sisters.
            ("bear surprised", "Oh! Who is in my soup?", View(new(Place.Kitchen, Mood.Night), 1.4f, 0, 60,
                Friend("bear", -430, Pose.Head, 1.4f, -480),
                Pic("scenery/open pot", 330, -180, 900),
                Pic(Star, 330, 700, 330).Turned(14).Moves(330, 70, .1f, .6f).Bobs(new Vector2(330, 70), 0, 70, .7f).Sounds("fx:splash", .6f),
                Pic("scenery/open pot front", 330, -180, 900))));

    // Each animal is glad about its place.
    static Node Farm()
    {
        var part = new C3_L25_V1 { isRelated = true };
        // The star flies from one to the next.
        part._relatedParent = Group("star", 0, 0, 0, 0, new[] { 0, -690f, 230, -230 }.Select((x, i) => Later(Pic(Star, x, 350, 200).Wobbles(9, .2f))));
        return part.Brings(Place.Meadow,
                [
                    Landscape(new(Place.Meadow), 1.3f, 0, 170),
                    Pic("scenery/pond", -690, 0, 620),
                    Pic("hay", -230, 30, 480).Floating(),
                    Pic("🪹", -230, 130, 350).Floating(),
                    Pic("mud", 230, -20, 560),
                    Pic("scenery/barn", 700, 130, 620),
                    part._relatedParent,
                ],
                340, SideBySide(4, 400).Select(x => new Vector2(x, -235)),
                new Bring("Put the duck on the lake.", "duck", "🦆", (-690, 60, 440, 380),
                    Friend("🦆", -690, Pose.Cheer, 1.05f, -30).Bobs(0, 50, .2f),
                    Pic("💦", -850, 110, 130).Comes(.3f)),
                new Bring("Put the pig in the mud.", "pig", "🐖", (230, 60, 440, 380),
                    Friend("🐖", 230, Pose.Cheer, .9f, -50).Sounds("fx:splash", .2f),
                    Pic("splash of mud", 230, 20, 460).Comes(.2f).Leaves(.9f)),
                new Bring("Put the hen in the nest.", "hen", "🐔", (-230, 80, 440, 400),
                    Friend("🐔", -230, Pose.Sit, .72f, 110).Floating(),
                    Pic("🥚", -90, -30, 110).Comes(.5f).Sounds("fx:pop", .5f)),
                new Bring("Put the horse in the barn.", "horse", "🐎", (690, 80, 440, 420),
                    Friend("🐎", 700, Pose.Cheer, .95f, -130)))
            .Opens(
                ("pip surprised", "Oh! Who is in the hay?", Page(Place.Farm,
                    Pic("hay", 260, -170, 900),
                    Pic(Star, 260, 700, 380).Turned(12).Moves(260, -60, .1f, .6f).Bobs(new Vector2(260, -60), 0, 60, .7f, .2f).Sounds("fx:bounce", .6f),
                    Friend("pip", -480, Pose.Head, 1.4f, -430))),
                ("fox happy", "A little star! Come with us. First, let's help the animals.", Page(Place.Farm,
                    Friend("fox", -300, Pose.Hold, 1.5f, -470, Star),
                    Friend("🐖", 400, Pose.Wave, 1.3f, -400),
                    Friend("🦆", 780, Pose.Stand, .85f, -400))));
    }

    /// <summary>Three things side by side, and what becomes of the right one where it stands.</summary>
    static (string Line, string Answer, Node Page) Choice(string line, string answer, int question, Backdrop place, IReadOnlyList<Node> scenery, (Sprite Picture, float Size) right, Func<float, IEnumerable<Node>> found, float ground = -330, params (Sprite Picture, float Size)[] others) =>
        (line, answer, View(place, 1.2f + question * .08f, question % 2 * 160 - 80, 60,
        [
            .. scenery,
            .. Among(right, question, others).Select((thing, i) =>
            {
                var (x, size) = ((i - 1) * 610f, thing.Size);
                var y = ground + size * .42f;
                Node Stands() => Pic(thing.Picture, x, y, size);
                return thing == right ? Spot(answer, x, y, 520, 480, Stands(), found(x)) : Spot(thing.Picture.Name, x, y, 520, 480, Stands());
            }),
        ]));

    // Somebody rides whatever is found.
    static Node Wheels()
    {
        const float road = -270;
        static Node[] Road(float y) => [Box(0, y, 2000, 240, 0, "#8C93AE", "#7A819D"), AsOne(SideBySide(9, 230).Select(x => Box(x, y - 40, 120, 16, 8, "#FFFFFFC0")))];
        static Node OnTop(string who, Node rides, float x, float y, Sprite? wears = null) => AsOne(Friend(who, x, Pose.Cheer, .65f, y, wears: wears).Floating(), rides);
        var (taxi, bike, fire) = (((Sprite)"🚕", 540f), ((Sprite)"🚲", 500f), ((Sprite)"🚒", 580f));
        static Node Train() => AsOne(
            Friend("panda", -680, Pose.Wave, .5f, 80).Floating(), Friend("rabbit", -330, Pose.Wave, .5f, 80).Floating(), Friend("pip", 20, Pose.Wave, .5f, 80).Floating(),
            Pic("wagon", -680, 110, 350), Pic("wagon", -330, 110, 350), Pic("wagon", 20, 110, 350), Pic("🚂", 370, 150, 400));
        return new TestOneTapPart2().LooksOn(
                Choice("It has two wheels. What is it?", "bike", 0, new(Place.Street), Road(road), bike,
                    x => [Friend("fox", x, Pose.RideABike, 1.05f, -320).FacingRight().Bobs(0, 40, .1f).Bobs(0, 40, .9f)], -320, taxi, fire),
                ("It's long, and it goes through a tunnel.", "train", View(new(Place.Mountains), 1.3f, 0, 190,
                [
                    Pic("tunnel", 760, 200, 640).Floating(),
                    Stretched("scenery/tracks", 0, -40, 1960, 110),
                    Spot("bike", -430, -210, 480, 330, Pic("🚲", -430, -210, 430)),
                    Spot("taxi", 330, -210, 480, 330, Pic("🚕", 330, -215, 450)),
                    Spot("train", -190, 140, 1400, 350, Train(), Train().Moves(190, 0, .1f, 1.4f), Pic("💨", 430, 330, 200).Comes(.3f)),
                ])),
                Choice("It's red, and it has a lot of water. What is it?", "fire engine", 2, new(Place.Street, Mood.Evening), Road(road), fire,
                    x => [OnTop("bear", Pic("🚒", x, -76, 580), x + 40, -60, "fire-helmet"), Pic("💦", x - 330, 210, 330).Comes(.2f)], -320, taxi, bike),
                Choice("It's yellow. What is it?", "taxi", 3, new(Place.Street), Road(road), taxi,
                    x => [OnTop("panda", Pic("🚕", x, -93, 540).Bobs(0, 30, .1f).Bobs(0, 30, .9f), x, -40)], -320, bike, fire),
                ("It isn't on the road. It's on the river!", "canoe", View(new(Place.Hills), 1.2f, 0, 150,
                [
                    .. Road(40),
                    Box(0, -330, 2000, 480, 0, "#6CC8F5", "#3E9FE0"),
                    Spot("taxi", -560, 170, 420, 330, Pic("🚕", -560, 170, 430)),
                    Spot("bike", 560, 160, 420, 330, Pic("🚲", 560, 160, 420)),
                    Spot("canoe", 0, -210, 640, 280, Pic("canoe", 0, -220, 660).Floating(), Friend("mouse", 0, Pose.Row, 1.2f, -330).Floating().Bobs(0, 30, .1f).Bobs(0, 30, .9f)),
                ])))
            .Opens(("fox happy", "Beep, beep! What can you ride?", Page(Place.Street,
                Friend("fox", -60, Pose.Drive, 1.2f, -400),
                Pic(Star, 560, 130, 300).Wobbles(9, .3f).Wobbles(9, 1))));
    }

    // The star rides on all of them.
    static Node Flying()
    {
        static Node Carries(string who, float size, Pose pose, float y, float starX, float starY) =>
            AsOne(Friend(who, -230, pose, size, y).Floating(), Pic(Star, starX, starY, 200).Floating());
        var (bee, elephant, fish, frog) = (Carries("🐝", 1.1f, Pose.Sit, -30, -60, 290), Carries("🐘", 1.7f, Pose.Stand, -400, -360, 190), Carries("🐠", 1.5f, Pose.Stand, -300, -260, 230), Carries("🐾🐸", 1.4f, Pose.Sit, -400, -230, 300));
        var helicopter = AsOne(Pic("🚁", -130, -110, 680), Pic(Star, -60, -120, 170).Floating());
        return TestYesNo(
                ("Can it fly?", true, "Yes, a bee can fly.", Page(Place.Garden,
                    Pic("🌻", -230, -190, 560),
                    bee,
                    LeadsTo(new Instead { of = bee }, Carries("🐝", 1.1f, Pose.Cheer, -30, -60, 290).Moves(-380, 60, .1f, .6f).Moves(300, -60, .7f, .7f)))),
                ("Can it fly?", false, "No, it can't. It's too heavy!", Page(Place.Meadow,
                    elephant,
                    LeadsTo(new Instead { of = elephant }, Friend("🐘", -230, Pose.Jump, 1.7f, -400).Sounds("fx:bounce", .6f), Pic(Star, -360, 190, 200).Moves(-720, 290, .1f, .4f).Moves(-760, -300, .5f, .5f)))),
                ("Can it fly?", true, "Yes, a helicopter can fly.", Page(Place.Hills,
                    helicopter,
                    LeadsTo(new Instead { of = helicopter }, AsOne(Pic("🚁", -130, -110, 680), Pic(Star, -60, -120, 170)).Floating().Moves(130, 170, .1f, 1), Friend("pip", -640, Pose.Cheer, .9f).Comes(.4f)))),
                ("Can it run?", false, "No, it can't. It can swim.", Page(Place.UnderSea,
                    fish,
                    LeadsTo(new Instead { of = fish }, Carries("🐠", 1.5f, Pose.Cheer, -300, -260, 230).Moves(250, -60, .1f, 1), Pic("🫧", -640, 120, 330).Comes(.3f)))),
                ("Can it jump?", true, "Yes, a frog can jump.", Page(Place.Meadow,
                    frog,
                    LeadsTo(new Instead { of = frog }, Friend("🐾🐸", -230, Pose.Jump, 1.4f).Sounds("fx:bounce", .6f), Pic(Star, -230, 300, 200).Moves(-640, 220, .1f, .5f).Wobbles(14, .7f)))))
            .Opens(("pip worried", "Our star wants to fly home. Who can fly?", Page(Place.Meadow,
                Friend("pip", -430, Pose.PointUp, 1.4f, -430),
                Pic(Star, 330, -170, 430).Bobs(0, 170, .2f, .4f).Bobs(0, 170, 1.2f, .4f))));
    }

    static Node Jungle()
    {
        static Node Lives(string name, string who, float x, float y, float size, float width, float height, Pose does, params IPiece[] with) =>
            Playing(name, x, y + height / 2, width, height, Friend(who, x, Pose.Stand, size, y), [Friend(who, x, does, size, y), .. with]);
        return new TestOneTapPart().LooksFor(Place.Jungle,
                [
                    Landscape(new(Place.Jungle), 1.25f, 0, 70),
                    Pic("scenery/pond", 160, -330, 640),
                    Pic("scenery/bough", -690, 330, 760).Mirrored(),
                    Pic("scenery/bough", 740, 270, 700),
                ],
                [
                    Lives("lion", "🐾🦁", -680, -390, .8f, 380, 400, Pose.Cheer, Pic("💢", -480, 40, 150).Comes(.2f)),
                    Lives("giraffe", "🦒", -250, -370, 1.35f, 380, 700, Pose.Cheer),
                    Lives("crocodile", "🐊", 170, -370, .95f, 430, 260, Pose.Cheer, Pic("💦", 400, -200, 170).Comes(.2f)),
                    Lives("zebra", "🦓", 660, -380, 1.2f, 430, 470, Pose.Jump),
                    Playing("monkey", -700, 230, 330, 300, Friend("🐒", -700, Pose.Sit, .7f, 110).Floating(),
                        Friend("🐒", -700, Pose.Jump, .7f, 110).Floating().Moves(620, 120, .1f, .9f)),
                    Playing("parrot", 330, 230, 300, 300, Friend("🦜", 330, Pose.Sit, .75f, 100).Floating(),
                        Friend("🦜", 330, Pose.Cheer, .75f, 100).Floating().Moves(40, 200, .1f, .7f).Moves(330, 100, .9f, .7f)),
                ],
                ("Who can say: Roar?", "lion"),
                ("Who is very tall?", "giraffe"),
                ("Who is green, with lots of teeth?", "crocodile"),
                ("Who has black and white stripes?", "zebra"),
                ("Who can jump from tree to tree?", "monkey"),
                ("Who is red and can fly?", "parrot"))
            .Opens(("mouse scared", "Shh! We are in the jungle. Who is there?", Page(Place.Jungle,
                Friend("mouse", -330, Pose.Hush, 1.4f, -440),
                Pic(Star, 200, -230, 330).Trembles(),
                Friend("🐾🦁", 660, Pose.Sit, 1.1f, -330).Floating(),
                Pic("scenery/bush", 660, -330, 760))));
    }
}
