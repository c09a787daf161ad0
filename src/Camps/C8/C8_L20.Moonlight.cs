/*
 * Stages a riddle page where a shadow before the moon and one or two clues hint at an animal, and
 * the player taps one of three. Animal names tie it together: a riddle's answer, its list of three
 * and the names of the tappable groups must be spelled alike. V7 builds the six animals once and
 * shares them between riddles. Each riddle's clue group carries a ThreeComeNear, which clears the
 * last solution and sets out its own three when it is shown.
 */
using static Kestova.Camps.Musicians;

namespace Kestova.Camps;

public sealed partial class C8_L20
{
    // Somebody stands before the moon, and only the shadow is seen.
    public Node V7()
    {
        const float moon = -540, up = 60;
        (string Name, string Who, float Size, Sprite Sound)[] animals =
        [
            ("donkey", Donkey, 430, "🎹"),
            ("cow", "🐄", 420, "🥛"),
            ("cockerel", Rooster, 360, "🎺"),
            ("pig", "🐖", 390, "🎶"),
            ("dog", Dog, 380, "🥁"),
            ("cat", Cat, 370, "🎤"),
        ];
        (string Line, string Answer, string Three, Sprite[] Clues)[] riddles =
        [
            ("There was a bucket. / Somebody hit it with his tail. / Woof!", "dog", "cat, dog, cockerel", ["🪣", "💥"]),
            ("\"I'm a star,\" somebody said. / She washed her paw first.", "cat", "cow, pig, cat", ["⭐", "🧼"]),
            ("He stood under all the others. / His back hurts today.", "donkey", "donkey, cockerel, cat", ["🩹"]),
            ("It was dark, / and he shouted good morning.", "cockerel", "dog, cow, cockerel", ["🌙", "📢"]),
            ("She wasn't on the stage. / She gave everybody milk.", "cow", "donkey, cow, dog", ["🥛", "🥛"]),
            ("He lived in the mud next door / and danced in it.", "pig", "pig, cockerel, cow", ["puddle", "🎶"]),
            ("He carried the piano. / Nobody could play it!", "donkey", "cat, donkey, pig", ["🎹"]),
            ("He stood at the very top, / and he lost a feather.", "cockerel", "dog, cockerel, pig", ["🪶"]),
        ];
        string[] talk = ["There was a concert last night.", "Everybody heard something different!"];
        // Cuts a line at " / " for the screen, while the voice gets it whole: "It was dark, / and
        // he shouted good morning." becomes two texts and one clip.
        var part = new C8_L20_V7
        {
            talkTexts = talk,
            talkClips = Spoken(talk),
            wrongClip = Spoken("No, I was in bed!", "jun"),
            problems =
            [
                .. riddles.Select(r => new C8_L20_V7_Problem
                {
                    texts = r.Line.Split(" / "),
                    clip = Spoken(r.Line.Replace(" / ", " ", StringComparison.Ordinal)),
                    answer = r.Answer,
                }),
            ],
        };
        // Whoever is found steps into the moonlight and plays.
        Node[] lit = [.. animals.Select(a => Later(AsOne(Pic(a.Who, moon, up - 30, 640).Floating(), Pic(a.Sound, moon + 270, up - 200, 280).Floating().Wobbles(12, .1f).Wobbles(12, .6f), Pic("🎵", moon + 260, up + 240, 170).Floating())))];
        // Zip pairs by position, so lit must keep the order of animals. The name "face" is what
        // SetOut looks up later.
        Node[] waiting = [.. animals.Zip(lit, (a, there) =>
        {
            var face = Named("face", Pic(a.Who, 0, 0, a.Size));
            return Group(a.Name, 0, 0, a.Size, a.Size,
                new Shape { Color = Color.Clear },
                face,
                Later("right", Group("", 0, 0, a.Size, a.Size, new Sparkling(), new Follows { then = there, before = face })),
                WrongSign(a.Size * .6f)).Calls(part.OnAnimalTapped);
        })];
        var shadow = ShadowBefore(Tower);
        // Needs waiting, shadow and lit to exist already. First throws if a name in the riddle
        // matches no animal.
        ThreeComeNear Near(string three) => new() { All = waiting, Three = [.. three.Split(", ").Select(name => waiting.First(animal => animal.Name == name))], Gone = [shadow, .. lit] };
        // Lays out cat, dog and cockerel before any clue is shown. It calls SetOut and not
        // OnShown, so the tower's shadow stays.
        Near(riddles[0].Three).SetOut();
        // What was heard or seen stands on the wall behind them.
        const float wall = 90;
        return On(Place.Farm, Scene(part,
        [
            Pic("🌕", moon, up, 860).Floating(),
            shadow,
            Flat("wall", 470, -130, 1040, 440, "#6E6890", 20),
            Flat("top", 470, wall, 1080, 44, "#8B85AE", 16),
            Group("clues", 0, 0, 0, 0, riddles.Select(r => Later(AsOne(
            [
                Near(r.Three),
                // At first the legs are still below the moon.
                Group("moonlight", moon, up, 770, 770, new Mask { Radius = 385 }, ShadowBefore(animals.First(a => a.Name == r.Answer).Who).At(-moon, -up - 230).Moves(-moon, -up, 2.4f, 2.5f)),
                .. r.Clues.Select((clue, i) => Pic(clue, r.Clues.Length == 1 ? 400 : 220 + i * 400, wall + 112, 270).Wobbles(8, .5f + i * .4f)),
            ])))),
            .. lit,
            .. waiting,
        ])).In(Mood.Night);

        // The position already holds moon and up, so the moonlight group, itself centred there,
        // takes them off again: the shadow starts at 60 - 30 - 60 - 230 = -260 inside it and rises
        // to -30, just where the lit animal will appear.
        static Node ShadowBefore(Sprite who) => AsOne(Enumerable.Range(0, 4).Select(_ => ShadowOf(who, 640).At(moon, up - 30)));
    }
}

/// <summary>With a riddle three animals come near, and what the last one showed is gone.</summary>
public sealed class ThreeComeNear : Component
{
    /// <summary>
    /// Three must be taken from All: an animal missing from All would get a place but never be
    /// switched on.
    /// </summary>
    public Node[] All = [], Three = [], Gone = [];

    protected override void OnShown()
    {
        foreach (var piece in Gone) piece.Hide();
        SetOut();
    }

    public void SetOut()
    {
        foreach (var animal in All)
        {
            animal.Active = Three.Contains(animal);
            // An animal can return at once, as the cat does in the first three riddles, so its
            // face is brought back here.
            animal["face"].Show();
        }
        // The riddle's order runs from left to right, at x 50, 405 and 760. Height lifts the
        // centre so that big and small animals share one floor: 430 gives 197.8 above the ground,
        // 370 gives 170.2.
        foreach (var (i, animal) in Three.Index()) animal.Position = new(50 + i * 355, Kit.Ground + animal.Height * .46f);
    }
}
