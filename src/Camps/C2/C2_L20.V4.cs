/*
 * Makes an activity in which six animals tell what they have, and then the pieces are tapped one
 * by one until the house stands. One table of parts feeds the lines, the answers and the telling
 * pages, so their order stays the same everywhere. The part class C2_L20_V4 changes the house
 * picture by one stage after each right tap, and the scene's last page holds the house, the pieces
 * on Elephant's back and the hidden guest. The names of the tapping places must match the answers.
 */
namespace Kestova.Camps;

// The child builds the house. Elephant brings its pieces.
public sealed partial class C2_L20
{
    public Node V4()
    {
        (string Name, string Who, string Told, string Asked, Node Page)[] parts =
        [
            ("ladder", "mouse", "I have a ladder.", "First we need the ladder. Where is it?", LadderOverTheRiver()),
            ("wood", "panda", "Look at all this wood!", "Now the floor! Tap the wood.", BehindAllThisWood()),
            ("wall", "bear", "I have a wall. It's heavy!", "Next is the wall. Tap it.", UnderTheWall()),
            ("door", "rabbit", "I have a door.", "How do we get in? Tap the door.", EarsOverTheDoor()),
            ("window", "owl", "I have a window.", "I want to look out! Tap the window.", OwlInTheWindow()),
            ("roof", "fox", "I have the roof.", "The sun is hot! Quick, tap the roof!", DryUnderTheRoof()),
        ];
        // Seven answers come from six parts, because the ladder is asked for again at the end, to
        // climb it. ClickRight shows the guest when its counter is at the last sprite, and at the
        // seventh tap the counter is 6, so stages needs seven pictures for Mouse to come at the
        // right moment.
        var part = new C2_L20_V4
        {
            introSectionCount = parts.Length - 1,
            answerList = [.. parts.Select(p => p.Name), "ladder"],
            rightAudio = "fx:right",
            q_sprites = [.. stages],
        };
        // Thirteen lines in all: six told by the animals, six questions and this one. The last
        // seven go with the seven answers.
        const string ready = "It's a tree house! Tap the ladder, and up we go!";
        Tell(part, [.. parts.Select(p => (p.Who, p.Told)), .. parts.Select(p => ("pip", p.Asked)), ("pip", ready)]);
        // Whatever belongs to the house counts from this x, such as the ladder, Mouse and the
        // places the pieces fly to, so the house can be moved by one number. Elephant and his load
        // have fixed places.
        const float x = -340;
        var house = House(0, x);
        part.s_img = house.Get<Picture>();
        part.guest = Later(Friend("mouse", x + 295, Pose.Climb, .42f).Moves(x + 295, -10, .1f, .8f).Does(Pose.Cheer, .9f));
        // The telling pages come first and the building last, as in the lines. The guest must be
        // this same node that the part shows. In Carried the roof gets a tapping height of 140
        // instead of its size: it then reaches from 250 to 390, while 400 would lie over door and
        // window. The hammer is in no answer, so it is a wrong tap.
        return Scene(part,
        [
            new Backdrop(Place.Meadow),
            .. parts.Select(p => p.Page.With(Sign(p.Name, 640, 400, 110).Comes(.6f))),
            Later(Group("building", 0, 0, World.Width, World.Height,
                house,
                Friend("pip", -830, Pose.Cheer, .7f, -390),
                Friend("🐘", 720, Pose.Stand, 1.35f, -390),
                // Door and window carry the roof on his back, and later those who were behind them.
                Carried("window", "🪟", 660, 135, 220, new(x + 90, 0), Friend("🐁", 660, Pose.Cheer, .55f, 30)),
                Carried("door", Door, 840, 135, 230, new(x - 130, -20), Friend("🐈", 840, Pose.Cheer, .55f, 30)),
                Carried("roof", PictureOf("roof"), 750, 320, 400, new(x, 330), Friend("🐦", 750, Pose.Fly, .45f, 270)),
                Carried("wall", PictureOf("wall"), 180, -270, 250, new(x, 130), Friend("🐌", 180, Pose.Stand, .55f, -380)),
                Carried("wood", PictureOf("wood"), 420, -280, 210, new(x, 0)),
                Spot("ladder", x + 300, -190, 230, 320, Pic(Ladder, x + 300, -190, 320).Turned(16), Pic(Ladder, x + 300, -190, 320).Turned(16).Turns(0, 0, .4f).Leaves(.95f)),
                // Nothing in this house is nailed.
                Spot("hammer", Hammer, -570, -300, 200),
                part.guest)),
        ]);
    }

    // Elephant has it, and it flies where it belongs. Somebody was behind it, and there is more of everything.
    static Node Carried(string name, Sprite thing, float x, float y, float size, Vector2 to, Node? behind = null) =>
        Playing(name, x, y, size, name == "roof" ? 140 : size, Pic(thing, x, y, size), behind, Pic(thing, x, y, size).Moves(to.X, to.Y, .1f, .6f).Leaves(.95f));

    /// <summary>
    /// The ladder is turned to 84, so it is 6 short of level, and Mouse sinks 50 on a way of 490,
    /// which is the same slope. Change the angle and the feet leave the ladder.
    /// </summary>
    static Node LadderOverTheRiver() => View(Place.River, 1.3f, 0, 60,
        Pic(Ladder, 0, -190, 1000).Turned(84).Floating(),
        Friend("mouse", -260, Pose.Walk, .95f, 15).FacingRight().Feels(Feeling.Proud).Floating().Moves(230, -35, .3f, 1.5f),
        Pic("🐟", 560, -400, 260).Moves(600, -230, .4f, .4f).Moves(760, -430, .8f, .4f),
        Near("reeds", -830, -250, 620));

    /// <summary>
    /// Panda comes before both rows of logs, so they hide the lower part of him.
    /// </summary>
    static Node BehindAllThisWood() => View(Place.Forest, 1.4f, 200, 0,
        Friend("panda", 0, Pose.Stand, 1.2f, -250).Feels(Feeling.Proud),
        Logs(0, -90, 300, 4),
        Logs(0, -250, 300, 6),
        Friend("🐿️", -560, Pose.Cheer, .7f, 20));

    /// <summary>
    /// Wall and Bear share x -60, and the wall's wobbles start while he trembles under it.
    /// </summary>
    static Node UnderTheWall() => View(Place.Hills, 1.5f, -200, 0,
        Pic(Wall, -60, 300, 560).Wobbles(4, .3f).Wobbles(4, 1),
        Friend("bear", -60, Pose.Cheer, 1.1f, -430).Feels(Feeling.Effort).Trembles(.2f),
        Friend("🐌", 480, Pose.Stand, .6f, -400),
        Near("wildflowers", 780, -380, 700));

    /// <summary>
    /// The door comes after Rabbit at the same x and covers all but the ears. Its size and Rabbit's
    /// belong together.
    /// </summary>
    static Node EarsOverTheDoor() => View(Place.Garden, 1.4f, 300, 40,
        Friend("rabbit", -30, Pose.Stand, 1.45f, -400),
        Pic(Door, -30, -150, 720).Floating().Wobbles(3, .5f),
        Friend("🐕", -640, Pose.Sit, 1, -400).FacingRight().Feels(Feeling.Surprised),
        Near("roses", 800, -350, 600));

    /// <summary>
    /// The pane lies in front of Owl, but its colour has eight digits and lets her shine through.
    /// With a solid colour she would be gone.
    /// </summary>
    static Node OwlInTheWindow() => View(Place.Hills, Mood.Evening, 1.3f, 0, -150,
        Friend("owl", -60, Pose.Stand, 1.75f, -640).Feels(Feeling.Surprised),
        Box(-60, 40, 760, 640, 30, "#BDE9FF50").Edged(48, Color.White),
        Near("cloud", -780, -260, 760),
        Near("long cloud", 640, -400, 1100));

    /// <summary>
    /// The roof is 900 wide around -60 and ends at 390, so Fox is under it and the frog at 640 sits
    /// in the rain.
    /// </summary>
    static Node DryUnderTheRoof() => View(Place.Street, Mood.Rain, 1.3f, -200, 60,
        Pic(Roof, -60, 190, 900),
        Friend("fox", -60, Pose.Cheer, .95f, -430).Feels(Feeling.Laughs),
        Friend("🐸", 640, Pose.Cheer, .8f, -400));
}
