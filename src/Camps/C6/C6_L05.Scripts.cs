namespace Kestova.Camps;

public class C6_L05_V4 : PromptedCards;

public class C6_L05_V7 : PromptedCards;

public class C6_L05_V8 : TvThreeTapCard;
