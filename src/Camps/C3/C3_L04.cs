namespace Kestova.Camps;

public class C3_L04_V8 : C3_L01_V8;
