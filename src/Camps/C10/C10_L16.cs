/*
 * Supplies the content of one language lesson: lists of places, hosts, words and phrases, and
 * three activities that return a Node. V1 tells a story page by page, V2 presents seven words with
 * sentences and scenes, and V3 plays a spoken scene between a boy and a snail. Paint registers the
 * lesson's own pictures under string names at module load, and everything else refers to them by
 * those names, through constants or plain text. Small helpers such as Super, Zarir and NoColours
 * build the figures and the grey effect, so that a cape or a mask looks alike from scene to scene.
 */
namespace Kestova.Camps;

/// <summary>A villain steals all colours. Eight superheroes fail, and Mei says please.</summary>
public sealed partial class C10_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Superheroes to the rescue", "🦸");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Room,
        Place.SchoolYard,
        Place.Street,
        Place.LivingRoom,
        Place.Playground,
        Place.Sea,
        Place.Park,
        Place.Hills,
    ];

    /// <summary>
    /// Nine names, as many as Places has entries. Bear, jun and mei come more than once, so a name
    /// alone doesn't identify an entry; its position does.
    /// </summary>
    public override string[] Hosts => ["bear", "jun", "jun", "mei", "bear", "mei", "bear", "mei", "pip"];

    const string Siren = "🚨";

    /// <summary>
    /// The constants used as second values are names of pictures painted in Paint. The superpower
    /// shows a plain ⚡ here, while the words table below gives it the painted scene, so a new
    /// picture for that word has to be considered in both.
    /// </summary>
    public override Word[] Words =>
    [
        new("superhero", Landing),
        new("villain", Villain),
        new("superpower", "⚡"),
        new("invisible", Invisible),
        new("danger", Siren),
        new("steal", Steal),
        new("promise", Promise),
    ];

    /// <summary>
    /// A plain string is a phrase without a picture, and a pair adds one.
    /// </summary>
    public override Phrase[] Phrases => ["What's your superpower?", ("I can see through walls.", "🧱"), ("Don't worry, I'll help you!", "superhero")];

    public override Phrase[] Tale => ["A villain steals all the colours from the town.", "Eight heroes can't stop him, and then Mei simply asks him nicely."];

    /// <summary>
    /// Most of these strings serve two ends: Villain, Power, Invisible, Steal and Promise are both
    /// the word taught and the name of its painted picture. Hero and Danger are words only, and
    /// their pictures are Landing and Siren. Changing one of the double ones therefore renames the
    /// picture and the word at once.
    /// </summary>
    const string Landing = "bear on one knee", Hero = "superhero",
    Villain = "villain",
    Power = "superpower",
    Invisible = "invisible",
    Danger = "danger",
    Steal = "steal",
    Promise = "promise",
    Cape = "hero's cape",
        Mask = "black mask", Rainbow = "whole rainbow";

    /// <summary>
    /// The runtime calls this once when the module loads, before other code in it runs, so no scene
    /// has to ask for it. That requires a static method without parameters. A picture that uses
    /// another from this method comes after it, as Landing does after Cape. In the rainbow, band i
    /// has radius 245 - 34 * i, from 245 down to 75 for the six colours; the strokes are 36 wide
    /// and only 34 apart, so neighbours overlap by 2 and no gap shows.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The collar repeats the cape's top edge, from 20 4 to 80 4, so the two must change
        // together. Paths count y downwards within about 0 to 100, whereas the clasps are placed
        // with y upwards from the middle, which is why 245 lands at the neck.
        Sprite.Paint(Cape, () =>
        [
            Shape("M20 4 Q50 14 80 4 Q84 50 98 92 Q82 86 70 96 Q58 86 46 96 Q34 86 22 96 Q14 88 2 92 Q16 50 20 4 Z", "#F0525A"),
            Shape("M20 4 Q50 14 80 4 L82 16 Q50 26 18 16 Z", "#CF3441"),
            Pill("clasp", -170, 245, 70, 70, Color.Yellow),
            Pill("clasp", 170, 245, 70, 70, Color.Yellow),
        ]);
        // From one cloud to the other.
        Sprite.Paint(Rainbow, () =>
        [
            .. new Color[] { "#F2545B", "#FF9A3D", "#FFD84F", "#62C462", "#4A9FF5", "#8E6BE0" }.Select((colour, i) => Stroke($"M {i * 34 - 245} 0 A {245 - i * 34} {245 - i * 34} 0 0 1 {245 - i * 34} 0", 36, colour).At(0, -110)),
            Pic("☁️", -165, -150, 250), Pic("☁️", 165, -150, 250),
        ]);
        // V3 names this picture only inside a text of stage directions, so the compiler won't
        // notice if the two names drift apart.
        Sprite.Paint("sleeping-cat", () => [Pic("🌷", -190, 0, 330), Pic("🌷", 200, 20, 330), Pic("cat sleeps", 0, -100, 520)]);
        // Same outline as Cape without collar and clasps. A change to one path has to be copied to
        // the other if the capes are to keep the same cut.
        Sprite.Paint("dark cape", () => [Shape("M20 4 Q50 14 80 4 Q84 50 98 92 Q82 86 70 96 Q58 86 46 96 Q34 86 22 96 Q14 88 2 92 Q16 50 20 4 Z", "#3A4160")]);
        Sprite.Paint(Mask, () =>
        [
            Shape(
                "M2 36 Q26 26 50 38 Q74 26 98 36 Q98 72 70 70 Q58 68 50 58 Q42 68 30 70 Q2 72 2 36 Z", "#2C3352"),
            Pill("eye", -140, -10, 120, 74, Color.White),
            Pill("eye", 140, -10, 120, 74, Color.White),
        ]);
        // The cape is listed first so that the man stands in front of it. Super wouldn't do here,
        // since it hangs the red cape.
        Sprite.Paint(Villain, () => [Pic("dark cape", 0, -70, 430), Zarir(0, Pose.Laugh, .95f, -285)]);
        Sprite.Paint(Power, () => [Pic(Doing("bear", Pose.PointUp), 50, -90, 560), Pic("🏠", -120, 190, 290), Pic("⚡", 200, 190, 230)]);
        // Nobody is drawn, only cape, boots and a ring of dots where the head would be. The items
        // of InRows are ignored and just their index counts: dot 0 sits at 0, 285, the top, and
        // dot 7 at 0, 35, the bottom. The 14 in the angle has to match the number of dots, or the
        // ring gets a gap or doubled dots.
        Sprite.Paint(Invisible, () =>
        [
            Pic(Cape, 0, 30, 360),
            .. InRows(14, 14, 0, 0).Select((_, i) => Pill("dot",
                MathF.Sin(i * MathF.Tau / 14) * 150,
                160 + MathF.Cos(i * MathF.Tau / 14) * 125,
                24, 24, "#9AA7BF")),
            Pic("🥾", -90, -235, 130),
            Pic("🥾", 90, -235, 130),
        ]);
        Sprite.Paint(Landing, () => [Pic(Cape, 0, 10, 560), Friend("bear", 0, Pose.Kneel, 1.15f, -270)]);
        Sprite.Paint(Steal, () =>
        [
            Pic(Rainbow, 170, 60, 240),
            Pic("sack", 170, -120, 330),
            Zarir(-110, Pose.Pull, .95f, -280),
        ]);
        // Uses Friend and not Zarir, so he shows his face without the mask. The last page of V1
        // does the same, once he is one of the painters.
        Sprite.Paint(Promise, () => [Friend("mei", -150, Pose.ShakeHands, .85f, -270).FacingRight(), Friend("zarir", 150, Pose.ShakeHands, .85f, -270), Pic("💛", 0, 220, 150)]);
    }

    /// <summary>
    /// Touchable is switched off on the inner form, not on the node around it.
    /// </summary>
    static Node Shape(string path, Color color) => new Node("shape") { With = { new Form(path, color) { Touchable = false } } }.Fill();

    /// <summary>A friend in a cape, which hangs behind.</summary>
    static Node Super(string who, float x, Pose pose = Pose.Cheer, float size = 1.15f, float y = Ground, Sprite? holds = null)
    {
        // The figure is made first because the cape is measured from its Height: with a Height of
        // 500 the cape sits 135 above y and is 310 large.
        var hero = Friend(who, x, pose, size, y, holds);
        // The group stays at 0, 0 and x and y apply inside it. Scenes that place the whole group
        // later with At pass 0 for both, otherwise the offset would count twice.
        return Group($"super {who}", 0, 0, 0, 0, Pic(Cape, x, y + hero.Height * .27f, hero.Height * .62f), hero);
    }

    /// <summary>High above his head, so that one sees how little it costs him.</summary>
    static Node Lifts(Sprite thing, float x, float size = .78f, float large = 430)
    {
        // The thing rises with the bear's size and with its own, so a larger load doesn't sink
        // into his head. With the defaults it is 477 + 181, about 658 above Ground.
        var y = Ground + 612 * size + large * .42f;
        // Only the thing bobs; the bear keeps still beneath it.
        return AsOne(Super("bear", x, Pose.Cheer, size), Pic(thing, x, y, large).Bobs(0, 24, .3f, .4f).Bobs(0, 24, 1.3f, .4f));
    }

    /// <summary>
    /// Fixes the name and gives defaults, so the masked villain is drawn in one way. Call Friend
    /// with "zarir" for him without a mask.
    /// </summary>
    static Node Zarir(float x,
        Pose pose = Pose.Stand, float size = 1.2f,
        float y = Ground) => Masked("zarir", x, pose, size, y);

    /// <summary>
    /// The mask is passed with zeros for place and size, and the two factors go to Behind. The
    /// bedroom scene in V2 repeats them by hand, so adjust both together.
    /// </summary>
    static Node Masked(string who, float x, Pose pose, float size, float y = Ground) => Friend(who, x, pose, size, y).Behind(Pic(Mask, 0, 0, 0), .04f, .95f);

    /// <summary>A street without colours. Only the thief and what he carries have some, until Mei asks for them.</summary>
    static Node Pale(Node[] grey, params IEnumerable<Node> bright) => Page(Place.Street,
    [
        .. grey,
        NoColours(),
        .. bright,
    ]);

    /// <summary>
    /// Position in a page's list decides what turns grey: nodes before this one lose their colour,
    /// later ones keep it. Pale puts it between its two lists, the pond page puts it last so that
    /// everything is grey, and the page where the villain is surprised puts it first and lets it
    /// leave at 1.6, just when the rainbow comes.
    /// </summary>
    static Node NoColours() => Group("grey", 0, 0, World.Width, World.Height, new OneColour { Color = "#808080" });

    /// <summary>
    /// Pictures and sentences have to agree in detail. The rabbit runs to 1200 and back to -1150,
    /// passing the villain at 480 twice as the text says, and her third move stops short of him at
    /// -480. The eight heroes are seven Super figures plus the snail, who has no cape, so adding or
    /// removing one makes the sentence wrong. In the pond the second sheet of water comes after the
    /// duck, to cover its lower part.
    /// </summary>
    public Node V1() => By(new C10_L16_V1(), () => Story(
        ("I'm Super Bear, and our town is in danger!",
            Pale([Super("bear", -60, Pose.Shout, 1.3f), Pic(Siren, 560, 120, 300).Turns(12, .2f, .3f).Turns(-12, .5f, .3f).Turns(0, .8f, .3f)])),
        ("A villain is stealing all our colours!",
            Pale([], Pic("sack", 230, -120, 430), Pic(Rainbow, 230, 150, 330), Zarir(-140, Pose.Pull, 1.25f).AtIt())),
        ("Even the tomatoes are grey. Grey pizza! Yuck!",
            Pale([Pic("🍅", 390, -160, 430), Pic("🍅", 740, -210, 330), Friend("fox", -240, Pose.Hold, 1.4f, holds: "🍕").Feels(Feeling.Yucky)])),
        ("Super Mouse can see through walls. But the villain was on the roof!",
            Pale([Pic("🏠", 330, -110, 560), Super("mouse", -360, Pose.Eyes, 1.7f)], Zarir(330, Pose.Dance, .62f, 110))),
        ("Super Rabbit is fast. She ran past him. Twice.",
            Pale([
                Friend("rabbit", -1150, Pose.Run, 1.2f).Moves(1200, Ground, .2f, .9f).Moves(-1150, Ground, 1.6f, .9f).Moves(-480, Ground, 2.8f, .6f),
                Pic("💨", -200, -230, 260).Comes(.8f)],
                Zarir(480, Pose.Shoulders, 1.2f))),
        ("Super Fox is invisible. So nobody saw him fall into the pond.",
            Page(Place.Park,
                Flat("water", 0, -330, 2000, 560, "#5CB8E8", 0),
                Pic("🥾", 60, 20, 360).Turned(-14).Wobbles(9, .3f).Wobbles(9, 1.1f), Pic("🥾", 490, 20, 360).Turned(16).Wobbles(-9, .3f).Wobbles(-9, 1.1f), Pic("💦", 290, 250, 300),
                Friend("🦆", -480, Pose.Stand, 1.3f, -310).Feels(Feeling.Surprised).Floating(),
                Flat("water", 0, -380, 2000, 420, "#5CB8E8", 0), Near("swell", -500, -180, 1150), Near("swell", 500, -190, 1150),
                NoColours())),
        ("And I'm strong! But I lifted the wrong house.",
            Pale([
                Lifts("🏠", -120),
                Pic("🛁", 440, -230, 420),
                Friend("grandpa", 440, Pose.Wave, .8f, -250).InAHole()])),
        ("Eight superheroes, and nobody could stop him!",
            Pale([
                Super("mouse", -750, Pose.Shoulders, 1),
                Super("rabbit", -480, Pose.Shoulders, .9f),
                Super("fox", -210, Pose.Shoulders, .85f),
                Super("bear", 60, Pose.Shoulders, .85f),
                Super("owl", 330, Pose.Shoulders, .85f),
                Super("pip", 570, Pose.Shoulders, .9f),
                Super("panda", 760, Pose.Sleep, .6f),
                Friend("snail", -600, size: .6f, y: -390)])),
        ("Then Mei went to him. She had no cape and no superpower.",
            Pale([Friend("mei", -700, Pose.Stand, 1.25f).Walks(-200, .4f)], Zarir(420, Pose.Stand, 1.2f), Pic("sack", 740, -200, 300))),
        ("She said: \"May we have our colours back, please?\"",
            Pale([],
                Friend("mei", -260, Pose.Hold, 1.3f, holds: "🌼"),
                Zarir(360, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Pic("sack", 720, -200, 300))),
        ("The villain was surprised. \"Nobody has ever said please to me!\"",
            Page(Place.Street,
                NoColours().Leaves(1.6f),
                Pic(Rainbow, 60, 190, 900).Comes(1.6f),
                Pic("sack", 620, -200, 330),
                Friend("mei", -420, Pose.Cheer, 1.15f),
                Zarir(240, Pose.Cry, 1.15f))),
        ("He only wanted to paint his grey house. So now we're all painting!",
            Page(Place.Street,
                Pic("🏠", 60, -20, 760),
                Pill("yellow", -90, -150, 190, 130, "#FFC93CD0").Comes(.6f),
                Pill("pink", 60, -30, 170, 120, "#FF7FB5D0").Comes(1.4f),
                Pill("green", 230, -240, 190, 120, "#57C568D0").Comes(2.2f),
                Friend("pip", 330, Pose.Climb, .85f),
                Friend("zarir", -420, Pose.Hold, 1.15f, holds: "🖌️"),
                Friend("mei", 700, Pose.Hold, 1.1f, holds: "🪣"),
                Super("bear", -760, Pose.Cheer, .95f)))));

    /// <summary>
    /// Pairs each taught word with its picture for V2. The names are the constants that V2 passes
    /// to Seen.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] words =
        [(Hero, Landing), (Villain, Villain), (Power, Power), (Invisible, Invisible), (Danger, Siren), (Steal, Steal), (Promise, Promise)];

    /// <summary>
    /// Compares exactly, including case, and takes the first match. Seen(Hero) finds "superhero"
    /// and returns the Landing picture. A word missing from the table makes First throw, so add it
    /// there before using it in V2.
    /// </summary>
    static Sprite Seen(string word) => words.First(w => w.Name == word).Picture;

    /// <summary>
    /// Three lists of seven in the same word order: sentences, pages and views. The fifth of each
    /// belongs to danger, with the shaking bridge and then the siren at night, so a word must be
    /// added, moved or removed in all three. In each entry the first sentence contains the word and
    /// the second only hints at it without saying it; keep that when editing, or the hint gives the
    /// answer away.
    /// </summary>
    public Node V2() => TellAndAsk(
    [
        new(Hero, Seen(Hero), "A superhero comes when you shout for help.", "I wear a cape, and I land on my bottom."),
        new(Villain, Seen(Villain), "The villain has a secret plan and a loud laugh.", "Who laughs and says: The colours are mine?"),
        new(Power, Seen(Power), "My superpower is jumping over houses.", "Flying is one. Being strong is one, too."),
        new(Invisible, Seen(Invisible), "When I'm invisible, only my cape and my boots can be seen.", "You look at me, and you see the wall behind me."),
        new(Danger, Seen(Danger), "Danger! The bridge is shaking!", "The red light is going round and round. What does it mean?"),
        new(Steal, Seen(Steal), "People who steal take things that aren't theirs.", "He didn't ask, and he didn't pay. What did he do?"),
        new(Promise, Seen(Promise), "I promise that I'll give it back.", "You shake hands on it, and you mean it."),
    ],
    [
        Page(Place.Street,
            Friend("mouse", -150, Pose.Shout, .8f),
            Super("bear", 0, Pose.PointUp, .85f, 0).At(170, 700).Moves(170, Ground, .2f, .8f)),
        Page(Place.Street, Mood.Night,
            Pic("dark cape", 60, -130, 400),
            Zarir(60, Pose.Laugh, .95f),
            Big(Rainbow, 290, -210, 220)),
        Page(Place.Street,
            Big("🏠", 80, -220, 260),
            Super("rabbit", 0, Pose.Jump, .52f, 0).At(-180, Ground).Moves(0, -150, .2f, .6f).Moves(110, -170, .8f, .4f)),
        Page(Place.Park,
            Pic(Invisible, -330, -110, 460).Moves(70, -110, .1f, 1.7f)),
        Page(Place.Hills,
            Oval(70, -330, 760, 150, "#7CCBFF", "#4BA6EA"),
            Pic("bridge", 70, -170, 560).Turned(-11).Trembles(),
            Stroke("M 0 0 L 30 40 L 4 70 L 40 120", 10, "#5A3420").At(20, -90), Stroke("M 0 0 L -26 36 L 6 66", 10, "#5A3420").At(190, -130),
            Friend("rabbit", -60, Pose.Fall, .55f, -70).Feels(Feeling.Scared).Trembles().Meant(),
            Big(Siren, 250, 40, 190)),
        Page(Place.Bedroom, Mood.Night,
            Friend("panda", 190, Pose.SleepInBed, .75f),
            Friend("zarir", -150, Pose.Hold, .85f, holds: "🧸").Behind(Pic(Mask, 0, 0, 0), .04f, .95f)),
        Page(Place.Park,
            Pic(Promise, 60, -110, 480))
    ],
    [
        // Heroes at home.
        View(Place.Kitchen, Mood.Day, 1.3f, Super("bear", 0, Pose.Kneel, 1.1f, -400), Friend("mouse", -330, Pose.Clap, 1, -400), Pic("🍯", 300, -260, 260).Wobbles(10, .4f)),
        View(Place.Bathroom, Mood.Night, 1.3f, Zarir(0, Pose.Laugh, 1.1f), Pic(Rainbow, 0, 370, 330).Moves(0, 260, .3f, .9f), Pic("🦆", -290, -260, 230).Wobbles(9, .7f)),
        View(Place.Mountains, Mood.Day, 1.3f, Pic("🏠", 0, -220, 440), Oval(0, -395, 320, 50, "#1B2B4B40"), Super("rabbit", 0, Pose.Jump, .62f, -20).Floating().Bobs(0, 40, .3f, .4f).Bobs(0, 40, 1.3f, .4f)),
        View(Place.LivingRoom, Mood.Day, 1.3f, Pic(Invisible, 0, -40, 760).Moves(160, -40, .3f, 1.5f), Pic("🐈", -300, -280, 260).Bobs(0, 130, .7f)),
        View(Place.Street, Mood.Night, 1.3f, Pic(Siren, 0, -40, 640).Wobbles(7, .2f).Wobbles(7, .8f), Friend("mouse", -290, Pose.Shout, 1.1f, -400).Feels(Feeling.Scared)),
        View(Place.Street, Mood.Night, 1.3f, Zarir(0, Pose.Carry, 1.1f).Moves(250, -345, .4f, 1.6f), Pic("👣", -290, -350, 220).Comes(.6f), Friend("🐕", -900, Pose.Run, 1, -400).Moves(-450, -400, .8f, 1)),
        View(Place.Bedroom, Mood.Evening, 1.3f, Pic(Promise, 0, 10, 780).Wobbles(4, .3f), Pic("❤️", 0, 330, 240).Comes(.6f)).Bare(),
    ]);

    /// <summary>
    /// Each entry has a speaker with a pose, a spoken line and, where needed, stage directions.
    /// Their order carries the joke: the snail climbs above the wall at 180 before the cat appears
    /// beyond it at 660, so Jun can say it looked over. The moon that comes with the waiting has to
    /// go again in the next entry, where Jun wakes up.
    /// </summary>
    public Node V3() => Dialogue(
        ("jun jumps", "I'm Captain Jun! What's your superpower, Snail?", "🧱 at 180 -150 size 1.7, snail at -230, jun at -640"),
        ("snail proud", "I can see through walls."),
        ("jun surprised", "Really? What's behind this one?"),
        ("snail effort at 180 up 300", "Wait … wait …", "🌙 at -300 330, jun sitontheground"),
        ("snail happy", "A garden and a sleeping cat!", "🌙 goes, jun wakeup, sleeping-cat at 660 -150 size 1.5"),
        ("jun laughs", "You didn't look through it. You looked over it!"),
        ("snail content", "It's a slow superpower.", "jun shoulders"));

}
